// Generated from api/api.yaml by "npm run generate".

export interface CommandSucceededNotification {
  user_id?: string | null;
}
