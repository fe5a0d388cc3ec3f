// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Rolle {
  rolle_id: string;
  titel: string;
}
