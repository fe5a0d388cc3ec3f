// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type BenutzerPushNotification = Record<string, unknown>;
