// Generated from api/qschecks.yaml by "npm run generate".
export type SaisonIdGruppe = Record<string, unknown>;
