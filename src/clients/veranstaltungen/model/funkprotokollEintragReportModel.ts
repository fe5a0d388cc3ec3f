// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunkprotokollEintragReportModel = Record<string, unknown>;
