// Generated from api/pandemie.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
