// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichBenutzerRequest = Record<string, unknown>;
