// Generated from api/veranstaltungen.yaml by "npm run generate".
export type AufgabeAdmin2 = Record<string, unknown>;
