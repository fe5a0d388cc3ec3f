/**
 * Two actions without payload: one puts the page slice back to its initial state, the other asks
 * for the counters.
 */
export const PAGE_STATE_RESET = '[IncidentMainPage] Page State reset';
export const PAGE_DATEN_LADEN = '[IncidentMainPage] Page Daten Laden';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}
