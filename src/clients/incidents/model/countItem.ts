// Generated from api/incidents.yaml by "npm run generate".
export type CountItem = Record<string, unknown>;
