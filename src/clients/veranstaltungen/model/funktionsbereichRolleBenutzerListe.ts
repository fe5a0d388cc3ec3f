// Generated from api/veranstaltungen.yaml by "npm run generate".
export type FunktionsbereichRolleBenutzerListe = Record<string, unknown>;
