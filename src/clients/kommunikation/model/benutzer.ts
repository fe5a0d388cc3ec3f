// Generated from api/kommunikation.yaml by "npm run generate".

export interface Benutzer {
  benutzer_id: string;
  display_vorname_nachname: string;
  display_nachname_vorname: string;
}
