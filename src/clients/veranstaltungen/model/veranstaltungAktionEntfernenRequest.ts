// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungAktionEntfernenRequest = Record<string, unknown>;
