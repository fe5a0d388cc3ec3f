// Generated from api/api.yaml by "npm run generate".
export type MandantConfigRequest = Record<string, unknown>;
