// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungPruefberichtAufgabeBuchung = Record<string, unknown>;
