export const PAGE_STATE_RESET = '[MitteilungenPage] Page State reset';
export const PAGE_DATEN_LADEN = '[MitteilungenPage] Page Daten Laden';

/** Begins the list anew; the form to write a message, which opens from here, begins anew with it. */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}
