// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungAktionErfassenRequest = Record<string, unknown>;
