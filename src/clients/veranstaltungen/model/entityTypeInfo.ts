// Generated from api/veranstaltungen.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
