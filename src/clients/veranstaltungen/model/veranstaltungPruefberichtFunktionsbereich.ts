// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungPruefberichtFunktionsbereich = Record<string, unknown>;
