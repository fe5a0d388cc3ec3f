/**
 * Actions by which the remark page of a check item resets its state and asks for data.
 */
export const PAGE_STATE_RESET = '[PrueflaufAufgabeBemerkungPage] Page State reset';
export const PAGE_DATEN_LADEN = '[PrueflaufAufgabeBemerkungPage] Page Daten Laden';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageDatenLadenAction {
  readonly type = PAGE_DATEN_LADEN;
}
