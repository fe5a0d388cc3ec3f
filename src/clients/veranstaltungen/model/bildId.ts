// Generated from api/veranstaltungen.yaml by "npm run generate".
export type BildId = Record<string, unknown>;
