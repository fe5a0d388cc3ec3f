// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentHinzufuegenRequest = Record<string, unknown>;
