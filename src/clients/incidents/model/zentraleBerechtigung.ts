// Generated from api/incidents.yaml by "npm run generate".
export type ZentraleBerechtigung = Record<string, unknown>;
