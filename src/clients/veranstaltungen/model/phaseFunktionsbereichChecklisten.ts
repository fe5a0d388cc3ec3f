// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Funktionsbereich } from './funktionsbereich';
import type { FunktionsbereichStatus } from './funktionsbereichStatus';
import type { PhaseCheckliste } from './phaseCheckliste';

/**
 * The status of the area is required here, whereas the status inside each PhaseCheckliste may be
 * missing or null and needs its own check.
 */
export interface PhaseFunktionsbereichChecklisten {
  funktionsbereich: Funktionsbereich;
  funktionsbereich_status: FunktionsbereichStatus;
  checklisten: PhaseCheckliste[];
}
