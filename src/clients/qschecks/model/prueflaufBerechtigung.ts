// Generated from api/qschecks.yaml by "npm run generate".
export type PrueflaufBerechtigung = Record<string, unknown>;
