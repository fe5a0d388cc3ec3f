// Generated from api/qschecks.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
