// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Checkliste } from './checkliste';
import type { PhaseChecklisteAufgaben } from './phaseChecklisteAufgaben';

export interface PhasenChecklistenAufgaben {
  checkliste: Checkliste;
  phasen: PhaseChecklisteAufgaben[];
}
