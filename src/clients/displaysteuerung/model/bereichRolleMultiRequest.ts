// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichRolleMultiRequest = Record<string, unknown>;
