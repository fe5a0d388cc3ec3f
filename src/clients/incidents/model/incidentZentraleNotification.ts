// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentZentraleNotification {
  titel: string;
  text: string;
}
