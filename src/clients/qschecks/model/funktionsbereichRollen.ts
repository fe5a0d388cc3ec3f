// Generated from api/qschecks.yaml by "npm run generate".
export type FunktionsbereichRollen = Record<string, unknown>;
