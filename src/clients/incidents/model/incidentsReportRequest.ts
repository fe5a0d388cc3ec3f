// Generated from api/incidents.yaml by "npm run generate".
export type IncidentsReportRequest = Record<string, unknown>;
