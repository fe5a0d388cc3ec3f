// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunkprotokollReportModel = Record<string, unknown>;
