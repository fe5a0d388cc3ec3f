// Generated from api/incidents.yaml by "npm run generate".
export type IncidentsRolleBerechtigungenRequest = Record<string, unknown>;
