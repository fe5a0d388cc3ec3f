// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DienstplanEintrag = Record<string, unknown>;
