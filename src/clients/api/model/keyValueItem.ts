// Generated from api/api.yaml by "npm run generate".
export type KeyValueItem = Record<string, unknown>;
