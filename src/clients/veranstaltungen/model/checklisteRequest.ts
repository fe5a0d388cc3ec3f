// Generated from api/veranstaltungen.yaml by "npm run generate".
export type ChecklisteRequest = Record<string, unknown>;
