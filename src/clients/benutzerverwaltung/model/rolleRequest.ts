// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleRequest = Record<string, unknown>;
