// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleBenutzer = Record<string, unknown>;
