// Generated from api/pandemie.yaml by "npm run generate".
export type VeranstaltungPandemieCheckRequest = Record<string, unknown>;
