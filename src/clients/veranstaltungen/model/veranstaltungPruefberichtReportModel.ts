// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungPruefberichtReportModel = Record<string, unknown>;
