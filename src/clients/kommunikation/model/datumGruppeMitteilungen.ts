// Generated from api/kommunikation.yaml by "npm run generate".
export type DatumGruppeMitteilungen = Record<string, unknown>;
