// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface ChecklisteStatus {
  status?: 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | 'FREIGEGEBEN' | null;
  anzahl_aufgaben?: number | null;
  anzahl_aufgaben_erledigt?: number | null;
}
