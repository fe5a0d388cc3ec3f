// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Aktion } from './aktion';
import type { Benutzer } from './benutzer';
import type { InfoKategorie } from './infoKategorie';
import type { RolleBenutzer } from './rolleBenutzer';
import type { VeranstaltungKopfdatenFeld } from './veranstaltungKopfdatenFeld';

/**
 * Only veranstaltung_id is required. Even titel may be missing or null, unlike in Veranstaltung,
 * so a detail cannot be passed where that type is expected.
 */
export interface VeranstaltungDetail {
  veranstaltung_id: string;
  titel?: string | null;
  saison?: string | null;
  typ_bezeichnung?: string | null;
  einlass_utc?: string | null;
  beginn_utc?: string | null;
  logo_blob_id?: string | null;
  /**
   * Each field can hold children of its own type, so reading them all takes recursion.
   */
  kopfdaten?: VeranstaltungKopfdatenFeld[] | null;
  info_kategorien?: InfoKategorie[] | null;
  home_rollen_benutzer?: RolleBenutzer[] | null;
  aktionen?: Aktion[] | null;
  veranstaltungsleiter?: Benutzer[] | null;
}
