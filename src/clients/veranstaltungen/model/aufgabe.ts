// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Benutzer } from './benutzer';

/**
 * Only the four ids, titel and reihenfolge are required by this type. Any other field may be
 * missing or null, so a reader has to handle undefined and null before using a status, a picture
 * list or a timestamp.
 */
export interface Aufgabe {
  aufgabe_id: string;
  veranstaltung_id: string;
  funktionsbereich_id: string;
  checkliste_id: string;
  titel: string;
  reihenfolge: number;
  vorlage_bilder_ids?: string[] | null;
  bilder_ids?: string[] | null;
  beschreibung?: string | null;
  status?: 'OFFEN' | 'IN_BEARBEITUNG' | 'OK' | 'NICHT_OK' | 'FREIGEGEBEN' | null;
  eskalation_zeitpunkt_utc?: string | null;
  bearbeitet_benutzer?: Benutzer | null;
  bearbeitet_zeitpunkt_utc?: string | null;
  freigabe_text?: string | null;
  bemerkung?: string | null;
  benutzer_darf_bearbeiten?: boolean | null;
}
