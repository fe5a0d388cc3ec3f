// Generated from api/qschecks.yaml by "npm run generate".
export type PruefantwortDetail = Record<string, unknown>;
