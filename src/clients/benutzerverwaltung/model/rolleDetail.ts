// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleDetail = Record<string, unknown>;
