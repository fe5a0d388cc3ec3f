// Generated from api/api.yaml by "npm run generate".
export type CacheClearInfo = Record<string, unknown>;
