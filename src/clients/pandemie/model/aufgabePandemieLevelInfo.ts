// Generated from api/pandemie.yaml by "npm run generate".
export type AufgabePandemieLevelInfo = Record<string, unknown>;
