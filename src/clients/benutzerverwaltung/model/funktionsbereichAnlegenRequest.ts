// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichAnlegenRequest = Record<string, unknown>;
