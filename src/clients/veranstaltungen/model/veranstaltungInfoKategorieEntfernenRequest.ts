// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungInfoKategorieEntfernenRequest = Record<string, unknown>;
