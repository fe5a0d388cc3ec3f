// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungKopfdatenAktualisierenRequest = Record<string, unknown>;
