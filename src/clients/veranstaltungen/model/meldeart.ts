// Generated from api/veranstaltungen.yaml by "npm run generate".
export type Meldeart = Record<string, unknown>;
