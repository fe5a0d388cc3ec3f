// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichKopfdatenRequest = Record<string, unknown>;
