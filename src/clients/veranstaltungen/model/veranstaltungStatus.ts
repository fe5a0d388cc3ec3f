// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface VeranstaltungStatus {
  veranstaltung_id?: string | null;
  status?: 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | 'FREIGEGEBEN' | null;
  ist_beendet?: boolean | null;
}
