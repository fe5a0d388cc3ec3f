// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichRequest = Record<string, unknown>;
