// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface VeranstaltungPhaseRequest {
  veranstaltung_id: string;
  zeitpunkt_utc: string;
  phase_id: string;
}
