// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
