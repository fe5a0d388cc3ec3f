// Generated from api/kommunikation.yaml by "npm run generate".
export type Rolle = Record<string, unknown>;
