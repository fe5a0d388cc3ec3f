// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentBerechtigungRequest = Record<string, unknown>;
