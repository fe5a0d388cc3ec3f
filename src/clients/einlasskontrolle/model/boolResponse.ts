// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type BoolResponse = Record<string, unknown>;
