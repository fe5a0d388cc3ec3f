// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichChecklisten = Record<string, unknown>;
