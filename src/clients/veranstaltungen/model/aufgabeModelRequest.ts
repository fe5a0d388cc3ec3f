// Generated from api/veranstaltungen.yaml by "npm run generate".
export type AufgabeModelRequest = Record<string, unknown>;
