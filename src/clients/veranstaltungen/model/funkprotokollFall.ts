// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollEintrag } from './funkprotokollEintrag';

/**
 * The latest entry can arrive as an id, as an object and within eintraege, and each of the three
 * may be missing or null.
 */
export interface FunkprotokollFall {
  fall_id: string;
  titel: string;
  ist_abgeschlossen?: boolean | null;
  erinnerung_in_minuten: number;
  erinnerung_zeitpunkt_utc: string;
  letzter_eintrag_id?: string | null;
  eintraege?: FunkprotokollEintrag[] | null;
  letzter_eintrag?: FunkprotokollEintrag | null;
}
