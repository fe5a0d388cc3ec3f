// Generated from api/qschecks.yaml by "npm run generate".
export type PruefplanDetail = Record<string, unknown>;
