// Generated from api/displaysteuerung.yaml by "npm run generate".
export type Trigger = Record<string, unknown>;
