// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichTriggerReihenfolgeRequest = Record<string, unknown>;
