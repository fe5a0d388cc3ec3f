// Generated from api/veranstaltungen.yaml by "npm run generate".
export type RolleTitel = Record<string, unknown>;
