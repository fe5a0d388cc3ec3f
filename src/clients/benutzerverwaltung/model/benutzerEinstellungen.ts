// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type BenutzerEinstellungen = Record<string, unknown>;
