// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type BenutzerTelefon = Record<string, unknown>;
