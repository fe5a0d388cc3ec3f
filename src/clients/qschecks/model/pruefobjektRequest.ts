// Generated from api/qschecks.yaml by "npm run generate".
export type PruefobjektRequest = Record<string, unknown>;
