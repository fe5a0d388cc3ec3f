// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleBenutzerMultiRequest = Record<string, unknown>;
