// Generated from api/displaysteuerung.yaml by "npm run generate".
export type Rolle = Record<string, unknown>;
