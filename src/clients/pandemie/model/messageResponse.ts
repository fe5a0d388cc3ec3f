// Generated from api/pandemie.yaml by "npm run generate".
export type MessageResponse = Record<string, unknown>;
