// Generated from api/veranstaltungen.yaml by "npm run generate".
export type BenutzerZumDienstEinteilenRequest = Record<string, unknown>;
