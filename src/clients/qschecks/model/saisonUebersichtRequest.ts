// Generated from api/qschecks.yaml by "npm run generate".
export type SaisonUebersichtRequest = Record<string, unknown>;
