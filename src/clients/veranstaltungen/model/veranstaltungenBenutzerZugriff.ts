// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface VeranstaltungenBenutzerZugriff {
  ist_funkprotokoll_benutzer?: boolean | null;
}
