// Generated from api/veranstaltungen.yaml by "npm run generate".
export type AufgabeBuchung = Record<string, unknown>;
