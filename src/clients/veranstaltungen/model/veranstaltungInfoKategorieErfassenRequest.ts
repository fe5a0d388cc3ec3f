// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungInfoKategorieErfassenRequest = Record<string, unknown>;
