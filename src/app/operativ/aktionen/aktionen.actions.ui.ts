/**
 * Defines the actions with which the page closes all its entries or toggles the one with the given
 * id; the type strings tell them apart in the reducer.
 */
export const PAGE_STATE_RESET = '[AktionenPage] State reset';
export const TOGGEL_AKTION_ACTION = '[AktionenPage] Toggle Aktionen';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class ToggleAktionAction {
  readonly type = TOGGEL_AKTION_ACTION;
  constructor(public aktionId: string) {}
}
