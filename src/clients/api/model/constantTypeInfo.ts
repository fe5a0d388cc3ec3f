// Generated from api/api.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
