// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichIdentifier = Record<string, unknown>;
