// Generated from api/api.yaml by "npm run generate".

export interface MyNotificationMessage {
  notification_type?: string | null;
  content?: string | null;
}
