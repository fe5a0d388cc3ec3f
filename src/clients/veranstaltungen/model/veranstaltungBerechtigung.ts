// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface VeranstaltungBerechtigung {
  veranstaltung_id: string;
  benutzer_ist_veranstaltungsleiter: boolean;
}
