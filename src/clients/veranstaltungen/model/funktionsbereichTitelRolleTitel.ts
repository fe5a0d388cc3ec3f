// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichTitelRolleTitel = Record<string, unknown>;
