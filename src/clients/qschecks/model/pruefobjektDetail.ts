// Generated from api/qschecks.yaml by "npm run generate".
export type PruefobjektDetail = Record<string, unknown>;
