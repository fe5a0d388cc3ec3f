// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
