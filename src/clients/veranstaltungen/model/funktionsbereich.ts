// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Funktionsbereich {
  funktionsbereich_id: string;
  titel: string;
  veranstaltung_id: string;
}
