// Generated from api/veranstaltungen.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
