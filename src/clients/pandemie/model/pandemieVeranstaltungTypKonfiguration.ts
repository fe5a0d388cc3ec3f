// Generated from api/pandemie.yaml by "npm run generate".
export type PandemieVeranstaltungTypKonfiguration = Record<string, unknown>;
