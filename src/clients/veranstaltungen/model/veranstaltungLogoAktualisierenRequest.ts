// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungLogoAktualisierenRequest = Record<string, unknown>;
