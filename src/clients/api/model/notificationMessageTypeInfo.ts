// Generated from api/api.yaml by "npm run generate".
export type NotificationMessageTypeInfo = Record<string, unknown>;
