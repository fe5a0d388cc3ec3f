// Generated from api/incidents.yaml by "npm run generate".
export type RolleZentrale = Record<string, unknown>;
