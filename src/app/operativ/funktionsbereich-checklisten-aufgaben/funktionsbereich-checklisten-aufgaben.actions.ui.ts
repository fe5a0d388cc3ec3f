/*
 * Defines the actions with which the page prepares its slice of the store before it loads: empty
 * it, then name the function area and the checklist to begin with. The reducer tells them apart by
 * their type strings.
 */
import type { Checkliste, Funktionsbereich } from '@lumra-app/clients/veranstaltungen';

export const PAGE_STATE_RESET = '[FunktionsbereichChecklistenAufgabenPage] Page State reset';
export const SETZE_FUNKTIONSBEREICH = '[FunktionsbereichChecklistenAufgabenPage] Setze Funktionsbereich';
export const SETZE_CHECKLISTE = '[FunktionsbereichChecklistenAufgabenPage] Setze Checkliste';

/**
 * Only the id is asked for, so the page can build the action from its route parameters without
 * having the whole record.
 */
export type FunktionsbereichId = Pick<Funktionsbereich, 'funktionsbereich_id'>;
export type ChecklisteId = Pick<Checkliste, 'checkliste_id'>;

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class SetzeFunktionsbereichAction {
  readonly type = SETZE_FUNKTIONSBEREICH;
  constructor(public funktionsbereich: FunktionsbereichId) {}
}

/** The checklist that is shown first. */
export class SetzeChecklisteAction {
  readonly type = SETZE_CHECKLISTE;
  constructor(public checkliste: ChecklisteId) {}
}
