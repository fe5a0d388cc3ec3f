// Generated from api/qschecks.yaml by "npm run generate".
export type SaisonUebersicht = Record<string, unknown>;
