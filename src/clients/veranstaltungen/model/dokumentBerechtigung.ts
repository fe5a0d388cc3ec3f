// Generated from api/veranstaltungen.yaml by "npm run generate".
export type DokumentBerechtigung = Record<string, unknown>;
