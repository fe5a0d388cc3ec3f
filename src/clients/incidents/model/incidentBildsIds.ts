// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentBildsIds {
  incident_id: string;
  bild_ids?: string[] | null;
}
