// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichTriggerDatenRequest = Record<string, unknown>;
