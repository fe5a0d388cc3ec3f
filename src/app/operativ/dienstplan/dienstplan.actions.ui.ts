/**
 * Names what can happen on the duty roster page, as actions for the store. The reducer handles the
 * reset, the search and the switches, while the load action changes no state and only starts an
 * effect. The type strings must stay unique, because every reducer and effect sees every action.
 */
export const PAGE_STATE_RESET = '[DienstplanPage] Page State reset';
export const PAGE_DATEN_LADEN = '[DienstplanPage] Page Daten Laden';
export const BENUTZER_SUCHEN = '[DienstplanPage] Benutzer suchen';
export const SETZE_BENUTZER_ANZEIGEN = '[DienstplanPage] Setze Benutzer anzeigen';
export const SETZE_KONTAKTE_ANZEIGEN = '[DienstplanPage] Setze Kontakte anzeigen';
export const TOGGLE_FUNKTIONSBEREICHE_ACTION = '[DienstplanPage] Toggle Funktionsbereiche';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}

export class BenutzerSuchenAction {
  readonly type = BENUTZER_SUCHEN;
  constructor(public filterString: string) {}
}

/**
 * Carries no value: the reducer flips the current setting, so dispatching it twice changes
 * nothing.
 */
export class SetzeBenutzerAnzeigenAction {
  readonly type = SETZE_BENUTZER_ANZEIGEN;
}

export class SetzeKontakteAnzeigenAction {
  readonly type = SETZE_KONTAKTE_ANZEIGEN;
}

export class ToggleFunktionsbereicheAction {
  readonly type = TOGGLE_FUNKTIONSBEREICHE_ACTION;
  constructor(public fbId: string) {}
}
