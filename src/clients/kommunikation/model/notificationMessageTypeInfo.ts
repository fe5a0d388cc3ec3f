// Generated from api/kommunikation.yaml by "npm run generate".
export type NotificationMessageTypeInfo = Record<string, unknown>;
