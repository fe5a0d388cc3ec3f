// Generated from api/pandemie.yaml by "npm run generate".
export type VeranstaltungPandemieCheck = Record<string, unknown>;
