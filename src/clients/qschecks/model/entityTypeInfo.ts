// Generated from api/qschecks.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
