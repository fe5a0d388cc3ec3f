// Generated from api/qschecks.yaml by "npm run generate".
export type PruefplanModelRequest = Record<string, unknown>;
