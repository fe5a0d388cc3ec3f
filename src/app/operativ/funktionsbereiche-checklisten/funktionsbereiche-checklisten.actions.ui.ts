/**
 * Declares the page's NgRx actions and their type strings: a state reset, a load request without
 * any event id, which the effects add, and a toggle that names one function area within one phase.
 */
export const PAGE_STATE_RESET = '[FunktionsbereichChecklistenPage] Page State reset';
export const PAGE_DATEN_LADEN = '[FunktionsbereichChecklistenPage] Page Daten Laden';
export const TOGGLE_FUNKTIONSBEREICH_ACTION = '[FunktionsbereichChecklistenPage] Toggle Funktionsbereiche';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}

/** Expands or collapses a function area within one phase. */
export class ToggleFunktionsbereichAction {
  readonly type = TOGGLE_FUNKTIONSBEREICH_ACTION;
  constructor(
    public funktionsbereichId: string,
    public phaseId: string,
  ) {}
}
