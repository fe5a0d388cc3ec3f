// Generated from api/displaysteuerung.yaml by "npm run generate".
export type BereichKopfdaten = Record<string, unknown>;
