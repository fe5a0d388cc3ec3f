// Generated from api/pandemie.yaml by "npm run generate".
export type ChecklistePandemieLevelInfo = Record<string, unknown>;
