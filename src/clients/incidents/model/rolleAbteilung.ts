// Generated from api/incidents.yaml by "npm run generate".
export type RolleAbteilung = Record<string, unknown>;
