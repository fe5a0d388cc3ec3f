// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichIdentifier = Record<string, unknown>;
