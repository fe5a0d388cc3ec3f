// Generated from api/pandemie.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
