// Generated from api/qschecks.yaml by "npm run generate".
export type PrueflaufAufgabeBildRequest = Record<string, unknown>;
