// Generated from api/veranstaltungen.yaml by "npm run generate".
export type BenutzerVomDienstBefreienRequest = Record<string, unknown>;
