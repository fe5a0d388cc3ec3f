// Generated from api/incidents.yaml by "npm run generate".

import type { AbteilungRollen } from './abteilungRollen';
import type { Benutzer } from './benutzer';
import type { IncidentBerechtigung } from './incidentBerechtigung';
import type { Rolle } from './rolle';
import type { VerlaufEintrag } from './verlaufEintrag';

export interface IncidentDetail {
  incident_id: string;
  veranstaltung_id: string;
  titel: string;
  beschreibung?: string | null;
  ort?: string | null;
  ist_veranstaltungsrelevant: boolean;
  ist_verantwortlichkeit_zentrale: boolean;
  ist_verantwortlichkeit_abteilung: boolean;
  verantwortlichkeit_funktionsbereich_id?: string | null;
  delegation_rolle_id?: string | null;
  delegation_funktionsbereich_id?: string | null;
  delegation_rolle?: Rolle | null;
  aktueller_benutzer?: Benutzer | null;
  ist_abgeschlossen: boolean;
  ist_pinnwand_aktiv: boolean;
  bilder_ids?: string[] | null;
  abteilungen?: AbteilungRollen[] | null;
  rollen_zentrale?: Rolle[] | null;
  berechtigung?: IncidentBerechtigung | null;
  status?: 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | null;
  veranstaltung_titel?: string | null;
  angelegt_benutzer?: Benutzer | null;
  angelegt_zeitpunkt_utc?: string | null;
  verlauf?: VerlaufEintrag[] | null;
}
