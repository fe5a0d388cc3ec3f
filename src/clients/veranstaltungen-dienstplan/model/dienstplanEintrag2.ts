// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

import type { TelefonbuchEintrag2 } from './telefonbuchEintrag2';

/**
 * One roster entry. The phone list is required but may be empty, while mail can be missing or
 * null.
 */
export interface DienstplanEintrag2 {
  eintrag_id: string;
  typ: string;
  display_text?: string | null;
  titel?: string | null;
  display_vorname_nachname: string;
  mail?: string | null;
  telefonbuch_eintrag_liste: TelefonbuchEintrag2[];
}
