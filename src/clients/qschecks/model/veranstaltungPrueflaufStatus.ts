// Generated from api/qschecks.yaml by "npm run generate".

import type { Prueflauf } from './prueflauf';
import type { PruefobjektAnzahl } from './pruefobjektAnzahl';
import type { Pruefplan } from './pruefplan';
import type { PruefplanRolle } from './pruefplanRolle';

/**
 * Groups the runs of one plan and role by state.
 */
export interface VeranstaltungPrueflaufStatus {
  pruefplan?: Pruefplan | null;
  /**
   * Needs two null checks, since rolle inside PruefplanRolle is optional too.
   */
  pruefer_rolle?: PruefplanRolle | null;
  /**
   * The only required member.
   */
  aktuelle: Prueflauf[];
  pruefobjekte?: PruefobjektAnzahl[] | null;
  abgeschlossene?: Prueflauf[] | null;
}
