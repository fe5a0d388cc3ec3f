// Generated from api/incidents.yaml by "npm run generate".

export interface IncidentsAnzeigeMandantOptions {
  zentrale_text: string;
}
