// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichRollen = Record<string, unknown>;
