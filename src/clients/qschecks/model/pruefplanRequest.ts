// Generated from api/qschecks.yaml by "npm run generate".
export type PruefplanRequest = Record<string, unknown>;
