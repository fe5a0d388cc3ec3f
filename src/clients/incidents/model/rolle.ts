// Generated from api/incidents.yaml by "npm run generate".

export interface Rolle {
  rolle_id: string;
  funktionsbereich_id: string;
  titel: string;
}
