// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface ChecklisteFreigebenRequest {
  checkliste_id: string;
  veranstaltung_id: string;
  freigabe_text: string;
  funktionsbereich_id: string;
  zeitpunkt_utc: string;
  phase_id: string;
}
