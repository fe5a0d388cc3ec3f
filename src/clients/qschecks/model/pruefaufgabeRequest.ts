// Generated from api/qschecks.yaml by "npm run generate".
export type PruefaufgabeRequest = Record<string, unknown>;
