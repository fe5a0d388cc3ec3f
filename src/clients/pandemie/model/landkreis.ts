// Generated from api/pandemie.yaml by "npm run generate".
export type Landkreis = Record<string, unknown>;
