// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type EinlasskontrolleRolleBerechtigung = Record<string, unknown>;
