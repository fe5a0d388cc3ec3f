// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Checkliste {
  checkliste_id: string;
  veranstaltung_id: string;
  funktionsbereich_id: string;
  titel: string;
  reihenfolge: number;
}
