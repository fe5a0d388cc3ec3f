// Generated from api/incidents.yaml by "npm run generate".

import type { Benutzer } from './benutzer';
import type { VerlaufEintrag } from './verlaufEintrag';

export interface IncidentKopf {
  incident_id: string;
  titel: string;
  beschreibung?: string | null;
  angelegt_benutzer?: Benutzer | null;
  ist_abgeschlossen: boolean;
  ist_verantwortlichkeit_zentrale: boolean;
  verantwortlichkeit_funktionsbereich_id?: string | null;
  delegation_rolle_id?: string | null;
  ist_meins: boolean;
  ist_meine_delegation: boolean;
  status?: 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | null;
  veranstaltung_titel?: string | null;
  ort?: string | null;
  angelegt_zeitpunkt_utc?: string | null;
  aktueller_benutzer?: Benutzer | null;
  bilder_ids?: string[] | null;
  letzte_meldung?: VerlaufEintrag | null;
  letzte_system_meldung?: VerlaufEintrag | null;
}
