// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentIdentifier = Record<string, unknown>;
