// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentAktualisierenRequest {
  incident_id: string;
  ist_veranstaltungsrelevant: boolean;
  ist_verantwortlichkeit_abteilung: boolean;
  ist_verantwortlichkeit_zentrale: boolean;
  veranstaltung_id: string;
  verantwortlichkeit_funktionsbereich_id?: string | null;
  zeitpunkt_utc: string;
}
