// Generated from api/incidents.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
