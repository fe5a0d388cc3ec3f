// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type Rolle = Record<string, unknown>;
