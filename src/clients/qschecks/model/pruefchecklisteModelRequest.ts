// Generated from api/qschecks.yaml by "npm run generate".
export type PruefchecklisteModelRequest = Record<string, unknown>;
