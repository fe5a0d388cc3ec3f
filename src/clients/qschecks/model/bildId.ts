// Generated from api/qschecks.yaml by "npm run generate".
export type BildId = Record<string, unknown>;
