// Generated from api/qschecks.yaml by "npm run generate".
export type PruefplanRolleMultiRequest = Record<string, unknown>;
