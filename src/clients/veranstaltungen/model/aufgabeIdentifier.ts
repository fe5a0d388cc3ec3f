// Generated from api/veranstaltungen.yaml by "npm run generate".
export type AufgabeIdentifier = Record<string, unknown>;
