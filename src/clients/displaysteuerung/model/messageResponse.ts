// Generated from api/displaysteuerung.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
