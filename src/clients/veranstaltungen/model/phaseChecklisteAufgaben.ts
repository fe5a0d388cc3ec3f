// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Aufgabe } from './aufgabe';
import type { Checkliste } from './checkliste';
import type { ChecklisteStatus } from './checklisteStatus';
import type { Phase } from './phase';

/**
 * PhasenChecklistenAufgaben holds an array of these below one checklist, so the checklist is
 * repeated in each element beside its phase and tasks.
 */
export interface PhaseChecklisteAufgaben {
  checkliste: Checkliste;
  phase: Phase;
  checkliste_status?: ChecklisteStatus | null;
  aufgaben: Aufgabe[];
}
