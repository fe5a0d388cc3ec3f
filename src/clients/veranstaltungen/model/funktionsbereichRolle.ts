// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichRolle = Record<string, unknown>;
