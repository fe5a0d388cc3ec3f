// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type BenutzerSichtbarkeitRequest = Record<string, unknown>;
