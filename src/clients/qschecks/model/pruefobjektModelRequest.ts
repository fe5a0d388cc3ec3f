// Generated from api/qschecks.yaml by "npm run generate".
export type PruefobjektModelRequest = Record<string, unknown>;
