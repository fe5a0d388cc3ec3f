// Generated from api/veranstaltungen.yaml by "npm run generate".
export type AufgabenBenutzerIdsRequest = Record<string, unknown>;
