// Generated from api/pandemie.yaml by "npm run generate".
export type VeranstaltungPandemieLevelRequest = Record<string, unknown>;
