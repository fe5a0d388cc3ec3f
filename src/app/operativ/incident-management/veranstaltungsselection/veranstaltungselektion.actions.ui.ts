/**
 * Defines what the dialog for choosing events can tell the store. Reducers and effects recognise
 * an action by its type string alone, and all of them hear every action, so each string has to be
 * unique in the app.
 */
export const PAGE_STATE_RESET = '[VeranstaltungselektionModal] Page State reset';
export const SETZE_SELEKTIERTE_VERANSTALTUNG_IDS = '[VeranstaltungselektionModal] Setze selektierte Veranstaltungs-Ids';
export const NUR_VERANSTALTUNGEN_MIT_OFFENEN_INCIDENTS =
  '[VeranstaltungselektionModal] Nur Veranstaltungen mit offenen Incidents setzen';
export const REFRESH_DATA = '[VeranstaltungselektionModal] Veranstaltungen erneut laden';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

/**
 * The payload is the whole new selection, not an addition to the former one.
 */
export class SetzeSelektierteVeranstaltungAction {
  readonly type = SETZE_SELEKTIERTE_VERANSTALTUNG_IDS;
  constructor(readonly payload: string[]) {}
}

export class NurVeranstaltungenMitOffenenIncidentsSetzenAction {
  readonly type = NUR_VERANSTALTUNGEN_MIT_OFFENEN_INCIDENTS;
  constructor(readonly payload: boolean) {}
}

/**
 * Asks for the list again without the reset, so the events already shown stay until the answer
 * comes.
 */
export class RefreshDataAction {
  readonly type = REFRESH_DATA;
}
