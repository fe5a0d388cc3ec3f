// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type BenutzerIdentifier = Record<string, unknown>;
