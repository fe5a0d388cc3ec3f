// Generated from api/veranstaltungen.yaml by "npm run generate".
export type BenutzerZumDienstEinteilenMultiRequest = Record<string, unknown>;
