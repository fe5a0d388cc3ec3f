// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichLogoRequest = Record<string, unknown>;
