// Generated from api/veranstaltungen.yaml by "npm run generate".
export type ChecklisteIdentifier = Record<string, unknown>;
