// Generated from api/api.yaml by "npm run generate".
export type MandantConfigUpdatedNotification = Record<string, unknown>;
