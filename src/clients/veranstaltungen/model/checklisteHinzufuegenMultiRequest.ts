// Generated from api/veranstaltungen.yaml by "npm run generate".
export type ChecklisteHinzufuegenMultiRequest = Record<string, unknown>;
