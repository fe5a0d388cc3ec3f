// Generated from api/veranstaltungen.yaml by "npm run generate".
export type AufgabeAdmin = Record<string, unknown>;
