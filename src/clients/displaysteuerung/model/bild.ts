// Generated from api/displaysteuerung.yaml by "npm run generate".
export type Bild = Record<string, unknown>;
