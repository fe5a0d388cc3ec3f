// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
