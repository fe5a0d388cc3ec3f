// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungAnlegenRequest = Record<string, unknown>;
