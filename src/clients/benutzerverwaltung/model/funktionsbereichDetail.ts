// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichDetail = Record<string, unknown>;
