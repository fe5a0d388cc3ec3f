// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunktionsbereichTitel } from './funktionsbereichTitel';
import type { RolleBenutzer } from './rolleBenutzer';

export interface VeranstaltungMitteilungBerechtigung {
  darf_mitteilungen_senden: boolean;
  funktionsbereiche: FunktionsbereichTitel[];
  /**
   * Holds bare ids without titles; the elements of funktionsbereiche are what pair a
   * funktionsbereich_id with its titel.
   */
  senden_an_benutzer_funktionsbereich_ids: string[];
  rollen: RolleBenutzer[];
}
