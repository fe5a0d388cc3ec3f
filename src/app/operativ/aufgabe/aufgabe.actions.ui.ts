/**
 * Holds the actions that the task page and its effects send for the page's own slice. On entering,
 * the page sends the reset and then the four ids, by which the reducer later tells whether an
 * answer belongs to what is open.
 */
export const PAGE_STATE_RESET = '[AufgabePage] Page State reset';
export const SETZE_VERANSTALTUNG_ID = '[AufgabePage] Setze Veranstaltung Id';
export const SETZE_FUNKTIONSBEREICH_ID = '[AufgabePage] Setze Funktionsbereich Id';
export const SETZE_CHECKLISTE_ID = '[AufgabePage] Setze Checkliste Id';
export const SETZE_AUFGABE_ID = '[AufgabePage] Setze Aufgabe Id';
export const AUFGABE_NICHT_OK_GEMELDET = '[AufgabePage] Aufagbe nicht Ok gemeldet';

/**
 * Must come before the ids: the reducer answers it with the initial state, where they are null.
 */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class SetzeVeranstaltungIdAction {
  readonly type = SETZE_VERANSTALTUNG_ID;
  constructor(readonly veranstaltungId: string) {}
}

export class SetzeFunktionsbereichIdAction {
  readonly type = SETZE_FUNKTIONSBEREICH_ID;
  constructor(readonly funktionsbereichId: string) {}
}

export class SetzeChecklisteIdAction {
  readonly type = SETZE_CHECKLISTE_ID;
  constructor(readonly checklisteId: string) {}
}

export class SetzeAufgabeIdAction {
  readonly type = SETZE_AUFGABE_ID;
  constructor(readonly aufgabeId: string) {}
}

/**
 * Follows a successful not-OK report and carries no task id.
 */
export class AufgabeNichtOkGemeldetAction {
  readonly type = AUFGABE_NICHT_OK_GEMELDET;
}
