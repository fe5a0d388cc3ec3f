// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungsTypDetail = Record<string, unknown>;
