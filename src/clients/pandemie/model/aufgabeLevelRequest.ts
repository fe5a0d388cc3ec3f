// Generated from api/pandemie.yaml by "npm run generate".
export type AufgabeLevelRequest = Record<string, unknown>;
