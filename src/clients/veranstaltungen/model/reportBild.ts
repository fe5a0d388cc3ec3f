// Generated from api/veranstaltungen.yaml by "npm run generate".
export type ReportBild = Record<string, unknown>;
