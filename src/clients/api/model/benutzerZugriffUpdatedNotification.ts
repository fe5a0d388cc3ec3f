// Generated from api/api.yaml by "npm run generate".
export type BenutzerZugriffUpdatedNotification = Record<string, unknown>;
