// Generated from api/qschecks.yaml by "npm run generate".
export type PrueflaufAuswertungRolleGruppe = Record<string, unknown>;
