// Generated from api/incidents.yaml by "npm run generate".

export interface Benutzer {
  benutzer_id: string;
  display_vorname_nachname?: string | null;
  display_nachname_vorname?: string | null;
}
