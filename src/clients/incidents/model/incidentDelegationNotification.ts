// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentDelegationNotification {
  titel: string;
  text: string;
}
