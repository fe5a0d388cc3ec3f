// Generated from api/pandemie.yaml by "npm run generate".
export type PandemieLevelSchwellenwert = Record<string, unknown>;
