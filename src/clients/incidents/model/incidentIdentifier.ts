// Generated from api/incidents.yaml by "npm run generate".
export type IncidentIdentifier = Record<string, unknown>;
