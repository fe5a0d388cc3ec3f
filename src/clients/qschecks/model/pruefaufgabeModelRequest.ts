// Generated from api/qschecks.yaml by "npm run generate".
export type PruefaufgabeModelRequest = Record<string, unknown>;
