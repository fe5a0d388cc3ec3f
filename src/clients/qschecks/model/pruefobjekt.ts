// Generated from api/qschecks.yaml by "npm run generate".
export type Pruefobjekt = Record<string, unknown>;
