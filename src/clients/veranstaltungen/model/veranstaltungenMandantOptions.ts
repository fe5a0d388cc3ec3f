// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungenMandantOptions = Record<string, unknown>;
