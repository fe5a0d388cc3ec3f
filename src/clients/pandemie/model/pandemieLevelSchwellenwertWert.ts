// Generated from api/pandemie.yaml by "npm run generate".
export type PandemieLevelSchwellenwertWert = Record<string, unknown>;
