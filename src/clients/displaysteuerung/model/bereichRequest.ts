// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichRequest = Record<string, unknown>;
