// Generated from api/incidents.yaml by "npm run generate".
export type TelefonbuchEintrag = Record<string, unknown>;
