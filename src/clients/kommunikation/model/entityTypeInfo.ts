// Generated from api/kommunikation.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
