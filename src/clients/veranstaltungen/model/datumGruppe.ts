// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DatumGruppe = Record<string, unknown>;
