// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
