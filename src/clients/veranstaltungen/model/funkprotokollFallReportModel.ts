// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunkprotokollFallReportModel = Record<string, unknown>;
