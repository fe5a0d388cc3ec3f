// Generated from api/pandemie.yaml by "npm run generate".
export type PandemieVeranstaltungTypKonfigurationMandantOptions = Record<string, unknown>;
