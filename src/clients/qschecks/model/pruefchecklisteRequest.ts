// Generated from api/qschecks.yaml by "npm run generate".
export type PruefchecklisteRequest = Record<string, unknown>;
