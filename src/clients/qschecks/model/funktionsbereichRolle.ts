// Generated from api/qschecks.yaml by "npm run generate".
export type FunktionsbereichRolle = Record<string, unknown>;
