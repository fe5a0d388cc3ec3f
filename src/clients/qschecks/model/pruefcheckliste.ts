// Generated from api/qschecks.yaml by "npm run generate".
export type Pruefcheckliste = Record<string, unknown>;
