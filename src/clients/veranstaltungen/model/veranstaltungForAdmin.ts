// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungForAdmin = Record<string, unknown>;
