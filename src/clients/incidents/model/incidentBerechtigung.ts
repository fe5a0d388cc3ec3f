// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentBerechtigung {
  benutzer_ist_manager: boolean;
}
