// Generated from api/kommunikation.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
