// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FunktionsbereichFreigebenRequest {
  veranstaltung_id: string;
  freigabe_text: string;
  funktionsbereich_id: string;
  zeitpunkt_utc: string;
  phase_id: string;
}
