/**
 * Two actions without payload for the settings page: one empties its state, the other asks for its
 * list.
 */
export const PAGE_STATE_RESET = '[QsChecksEinstellungenPage] Page State reset';
export const PAGE_DATEN_LADEN = '[QsChecksEinstellungenPage] Page Daten Laden';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}
