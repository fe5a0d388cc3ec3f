// Generated from api/veranstaltungen.yaml by "npm run generate".
export type KeyValueOptionItem = Record<string, unknown>;
