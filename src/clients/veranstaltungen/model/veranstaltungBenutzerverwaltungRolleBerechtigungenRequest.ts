// Generated from api/veranstaltungen.yaml by "npm run generate".
export type VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest = Record<string, unknown>;
