// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichBerechtigung = Record<string, unknown>;
