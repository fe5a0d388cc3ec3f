// Generated from api/qschecks.yaml by "npm run generate".
export type PruefchecklisteDetail = Record<string, unknown>;
