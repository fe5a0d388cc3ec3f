// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentBerechtigungMultiRequest = Record<string, unknown>;
