// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleBenutzerRequest = Record<string, unknown>;
