// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichHinzufuegenMultiRequest = Record<string, unknown>;
