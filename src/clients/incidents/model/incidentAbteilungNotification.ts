// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentAbteilungNotification {
  titel: string;
  text: string;
}
