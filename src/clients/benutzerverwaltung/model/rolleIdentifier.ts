// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleIdentifier = Record<string, unknown>;
