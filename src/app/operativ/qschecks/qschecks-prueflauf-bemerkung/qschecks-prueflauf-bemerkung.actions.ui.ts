/**
 * Actions by which the remark page of a run resets its state and asks for data.
 */
export const PAGE_STATE_RESET = '[PrueflaufBemerkungPage] Page State reset';
export const PAGE_DATEN_LADEN = '[PrueflaufBemerkungPage] Page Daten Laden';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageDatenLadenAction {
  readonly type = PAGE_DATEN_LADEN;
}
