// Generated from api/veranstaltungen.yaml by "npm run generate".
export type KopfdatenElement = Record<string, unknown>;
