// Generated from api/veranstaltungen.yaml by "npm run generate".
export type BvRolleBerechtigung = Record<string, unknown>;
