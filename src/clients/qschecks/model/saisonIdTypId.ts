// Generated from api/qschecks.yaml by "npm run generate".
export type SaisonIdTypId = Record<string, unknown>;
