// Generated from api/qschecks.yaml by "npm run generate".
export type PruefaufgabeDetail = Record<string, unknown>;
