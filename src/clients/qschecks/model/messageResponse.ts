// Generated from api/qschecks.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
