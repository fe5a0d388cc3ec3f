// Generated from api/qschecks.yaml by "npm run generate".
export type Funktionsbereich = Record<string, unknown>;
