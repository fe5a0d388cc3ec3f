// Generated from api/api.yaml by "npm run generate".
export type Bild = Record<string, unknown>;
