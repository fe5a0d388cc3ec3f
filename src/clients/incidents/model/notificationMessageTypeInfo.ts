// Generated from api/incidents.yaml by "npm run generate".
export type NotificationMessageTypeInfo = Record<string, unknown>;
