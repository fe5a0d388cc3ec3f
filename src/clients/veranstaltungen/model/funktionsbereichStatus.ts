// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FunktionsbereichStatus {
  funktionsbereich_id: string;
  phase_id: string;
  status?: 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | 'FREIGEGEBEN' | null;
}
