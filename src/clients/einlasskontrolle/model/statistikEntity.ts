// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type StatistikEntity = Record<string, unknown>;
