// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungIdentifier = Record<string, unknown>;
