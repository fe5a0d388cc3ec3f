// Generated from api/kommunikation.yaml by "npm run generate".
export type DatumGruppe = Record<string, unknown>;
