// Generated from api/qschecks.yaml by "npm run generate".
export type PruefaufgabeReihenfolgeRequest = Record<string, unknown>;
