// Generated from api/veranstaltungen.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
