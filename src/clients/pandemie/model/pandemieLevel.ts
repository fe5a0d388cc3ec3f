// Generated from api/pandemie.yaml by "npm run generate".
export type PandemieLevel = Record<string, unknown>;
