// Generated from api/displaysteuerung.yaml by "npm run generate".
export type DisplaysteuerungRolleBerechtigung = Record<string, unknown>;
