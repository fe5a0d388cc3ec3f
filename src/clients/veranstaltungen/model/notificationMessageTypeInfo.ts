// Generated from api/veranstaltungen.yaml by "npm run generate".
export type NotificationMessageTypeInfo = Record<string, unknown>;
