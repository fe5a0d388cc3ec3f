// Generated from api/api.yaml by "npm run generate".
export type Benutzer = Record<string, unknown>;
