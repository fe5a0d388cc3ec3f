// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentDelegationRequest {
  incident_id: string;
  delegation_rolle_id: string;
  delegation_funktionsbereich_id: string;
  zeitpunkt_utc: string;
}
