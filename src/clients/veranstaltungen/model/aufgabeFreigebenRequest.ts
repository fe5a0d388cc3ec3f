// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeFreigebenRequest {
  funktionsbereich_id: string;
  checkliste_id: string;
  aufgabe_id: string;
  veranstaltung_id: string;
  freigabe_text: string;
  zeitpunkt_utc: string;
}
