// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface AufgabeBemerkungRequest {
  bemerkung: string;
  funktionsbereich_id: string;
  checkliste_id: string;
  aufgabe_id: string;
  veranstaltung_id: string;
  zeitpunkt_utc: string;
}
