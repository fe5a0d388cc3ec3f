// Generated from api/veranstaltungen.yaml by "npm run generate".
export type RolleIdentifier = Record<string, unknown>;
