// Generated from api/incidents.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
