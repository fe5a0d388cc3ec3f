// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungRequest = Record<string, unknown>;
