// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentEntfernenRequest = Record<string, unknown>;
