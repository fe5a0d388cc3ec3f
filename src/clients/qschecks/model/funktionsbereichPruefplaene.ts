// Generated from api/qschecks.yaml by "npm run generate".
export type FunktionsbereichPruefplaene = Record<string, unknown>;
