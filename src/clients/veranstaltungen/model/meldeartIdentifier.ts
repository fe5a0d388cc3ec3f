// Generated from api/veranstaltungen.yaml by "npm run generate".
export type MeldeartIdentifier = Record<string, unknown>;
