// Generated from api/incidents.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
