// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichRequest = Record<string, unknown>;
