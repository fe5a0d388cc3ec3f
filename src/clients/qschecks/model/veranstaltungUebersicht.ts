// Generated from api/qschecks.yaml by "npm run generate".
export type VeranstaltungUebersicht = Record<string, unknown>;
