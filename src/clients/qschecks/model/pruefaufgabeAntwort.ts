// Generated from api/qschecks.yaml by "npm run generate".
export type PruefaufgabeAntwort = Record<string, unknown>;
