// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleBenutzerTotal = Record<string, unknown>;
