// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentBildRequest {
  incident_id: string;
  upload_id: string;
  zeitpunkt_utc: string;
}
