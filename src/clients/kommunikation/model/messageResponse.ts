// Generated from api/kommunikation.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
