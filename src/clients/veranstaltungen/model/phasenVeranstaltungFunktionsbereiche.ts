// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Phase } from './phase';
import type { PhaseFunktionsbereichChecklisten } from './phaseFunktionsbereichChecklisten';
import type { VeranstaltungStatus } from './veranstaltungStatus';

/**
 * Root of a tree that runs from phase to areas to checklists. Tasks are not part of it;
 * PhaseChecklisteAufgaben carries those.
 */
export interface PhasenVeranstaltungFunktionsbereiche {
  phase: Phase;
  veranstaltung_status?: VeranstaltungStatus | null;
  funktionsbereiche: PhaseFunktionsbereichChecklisten[];
}
