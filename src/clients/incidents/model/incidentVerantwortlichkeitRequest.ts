// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentVerantwortlichkeitRequest {
  incident_id: string;
  verantwortlichkeit_funktionsbereich_id?: string | null;
  zeitpunkt_utc: string;
}
