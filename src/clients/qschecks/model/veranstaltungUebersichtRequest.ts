// Generated from api/qschecks.yaml by "npm run generate".
export type VeranstaltungUebersichtRequest = Record<string, unknown>;
