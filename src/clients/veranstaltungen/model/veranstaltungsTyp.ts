// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungsTyp = Record<string, unknown>;
