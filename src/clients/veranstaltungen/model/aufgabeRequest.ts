// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeRequest {
  funktionsbereich_id: string;
  checkliste_id: string;
  aufgabe_id: string;
  veranstaltung_id: string;
  zeitpunkt_utc: string;
}
