// Generated from api/displaysteuerung.yaml by "npm run generate".
export type Funktionsbereich = Record<string, unknown>;
