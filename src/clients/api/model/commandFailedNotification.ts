// Generated from api/api.yaml by "npm run generate".

export interface CommandFailedNotification {
  user_id?: string | null;
  error_text?: string | null;
}
