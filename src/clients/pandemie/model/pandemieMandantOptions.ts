// Generated from api/pandemie.yaml by "npm run generate".
export type PandemieMandantOptions = Record<string, unknown>;
