// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentAktualisierenRequest = Record<string, unknown>;
