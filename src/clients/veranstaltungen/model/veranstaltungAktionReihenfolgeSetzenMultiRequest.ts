// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungAktionReihenfolgeSetzenMultiRequest = Record<string, unknown>;
