// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type FunktionsbereichFreigabeRolle = Record<string, unknown>;
