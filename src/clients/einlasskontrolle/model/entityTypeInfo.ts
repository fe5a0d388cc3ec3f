// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
