// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungPruefberichtAufgabeBild = Record<string, unknown>;
