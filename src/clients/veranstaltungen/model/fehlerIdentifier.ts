// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FehlerIdentifier = Record<string, unknown>;
