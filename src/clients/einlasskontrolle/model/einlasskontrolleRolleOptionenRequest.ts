// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type EinlasskontrolleRolleOptionenRequest = Record<string, unknown>;
