// Generated from api/incidents.yaml by "npm run generate".
export type IncidentsRolleOptionenRequest = Record<string, unknown>;
