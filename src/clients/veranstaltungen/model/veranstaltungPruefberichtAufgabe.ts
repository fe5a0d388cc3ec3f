// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungPruefberichtAufgabe = Record<string, unknown>;
