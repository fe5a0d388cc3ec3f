// Generated from api/incidents.yaml by "npm run generate".
export type IncidentsRolleBerechtigung = Record<string, unknown>;
