/**
 * Actions by which the frame around an event resets its state and asks for data.
 */
export const PAGE_STATE_RESET = '[VeranstaltungPage] Page State reset';
export const PAGE_DATEN_LADEN = '[VeranstaltungPage] Page Daten Laden';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}
