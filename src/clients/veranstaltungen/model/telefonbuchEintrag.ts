// Generated from api/veranstaltungen.yaml by "npm run generate".
export type TelefonbuchEintrag = Record<string, unknown>;
