// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentFunkprotokollRequest {
  incident_id: string;
  fall_id: string;
  veranstaltung_id: string;
  zeitpunkt_utc: string;
}
