// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungPruefberichtPhase = Record<string, unknown>;
