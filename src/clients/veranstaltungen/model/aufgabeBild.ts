// Generated from api/veranstaltungen.yaml by "npm run generate".
export type AufgabeBild = Record<string, unknown>;
