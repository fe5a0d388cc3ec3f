// Generated from api/qschecks.yaml by "npm run generate".
export type PruefungErgebnisRolleGruppe = Record<string, unknown>;
