// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichRolleRequest = Record<string, unknown>;
