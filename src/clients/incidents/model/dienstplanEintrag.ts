// Generated from api/incidents.yaml by "npm run generate".
export type DienstplanEintrag = Record<string, unknown>;
