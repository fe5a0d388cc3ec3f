// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichRollen = Record<string, unknown>;
