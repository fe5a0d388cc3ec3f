// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleAnlegenRequest = Record<string, unknown>;
