// Generated from api/qschecks.yaml by "npm run generate".
export type PruefungErgebnisGruppe = Record<string, unknown>;
