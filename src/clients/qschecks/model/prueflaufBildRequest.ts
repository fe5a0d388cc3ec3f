// Generated from api/qschecks.yaml by "npm run generate".
export type PrueflaufBildRequest = Record<string, unknown>;
