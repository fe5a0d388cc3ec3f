// Generated from api/displaysteuerung.yaml by "npm run generate".
export type ConstantTypeInfo = Record<string, unknown>;
