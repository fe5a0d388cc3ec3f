// Generated from api/displaysteuerung.yaml by "npm run generate".
export type FunktionsbereichRollen = Record<string, unknown>;
