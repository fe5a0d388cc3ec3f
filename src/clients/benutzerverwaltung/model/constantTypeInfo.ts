// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
