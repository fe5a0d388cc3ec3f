// Generated from api/pandemie.yaml by "npm run generate".
export type VeranstaltungPandemieInfo = Record<string, unknown>;
