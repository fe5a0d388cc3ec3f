// Generated from api/qschecks.yaml by "npm run generate".
export type PruefplanRolleRequest = Record<string, unknown>;
