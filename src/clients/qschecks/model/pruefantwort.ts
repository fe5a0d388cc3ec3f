// Generated from api/qschecks.yaml by "npm run generate".
export type Pruefantwort = Record<string, unknown>;
