// Generated from api/kommunikation.yaml by "npm run generate".
export type FunktionsbereichRolle = Record<string, unknown>;
