// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentRequest {
  incident_id: string;
  zeitpunkt_utc: string;
}
