// Generated from api/qschecks.yaml by "npm run generate".
export type PruefchecklisteReihenfolgeRequest = Record<string, unknown>;
