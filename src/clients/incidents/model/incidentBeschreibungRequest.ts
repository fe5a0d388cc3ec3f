// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentBeschreibungRequest {
  incident_id: string;
  beschreibung?: string | null;
  ort?: string | null;
  veranstaltung_id?: string | null;
  zeitpunkt_utc: string;
  titel: string;
  bilder_upload_ids: string[];
}
