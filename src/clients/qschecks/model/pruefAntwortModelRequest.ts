// Generated from api/qschecks.yaml by "npm run generate".
export type PruefAntwortModelRequest = Record<string, unknown>;
