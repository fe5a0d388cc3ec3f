// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeBildRequest {
  aufgabe_id: string;
  checkliste_id: string;
  bild_id: string;
  funktionsbereich_id: string;
  veranstaltung_id: string;
  zeitpunkt_utc: string;
}
