// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest = Record<string, unknown>;
