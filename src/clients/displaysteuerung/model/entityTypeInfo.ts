// Generated from api/displaysteuerung.yaml by "npm run generate".
export type EntityTypeInfo = Record<string, unknown>;
