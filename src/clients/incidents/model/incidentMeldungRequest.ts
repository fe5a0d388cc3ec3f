// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentMeldungRequest {
  incident_id: string;
  meldung_id: string;
  text: string;
  zeitpunkt_utc: string;
}
