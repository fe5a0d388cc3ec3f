// Generated from api/qschecks.yaml by "npm run generate".
export type Punkte = Record<string, unknown>;
