// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleVeranstaltungHomeSichtbarkeitFestlegenRequest = Record<string, unknown>;
