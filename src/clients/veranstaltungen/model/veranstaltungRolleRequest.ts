// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungRolleRequest = Record<string, unknown>;
