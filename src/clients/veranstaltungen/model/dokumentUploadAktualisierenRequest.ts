// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentUploadAktualisierenRequest = Record<string, unknown>;
