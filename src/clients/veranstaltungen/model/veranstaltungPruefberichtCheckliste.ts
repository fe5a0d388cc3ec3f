// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungPruefberichtCheckliste = Record<string, unknown>;
