// Generated from api/qschecks.yaml by "npm run generate".
export type SaisonFilterOption = Record<string, unknown>;
