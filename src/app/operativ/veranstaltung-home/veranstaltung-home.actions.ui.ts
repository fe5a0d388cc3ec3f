/**
 * Defines the actions of an event's home: one resets its state, the others ask to toggle an entry
 * and carry its id or key. The page's name in each type matters, because every reducer sees every
 * action and other pages have resets too.
 */
export const PAGE_STATE_RESET = '[VeranstaltungHomePage] Page State reset';
export const TOGGEL_INFO_KATEGORIE_ACTION = '[VeranstaltungHomePage] Toggle Info Kategorie';
export const TOGGEL_KOPFDATEN_GRUPPE_ACTION = '[VeranstaltungHomePage] Toggle Kopfdatengruppe';
export const TOGGLE_ROLLE = '[VeranstaltungHomePage] Toggle Rolle';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}

export class ToggleInfoKategorieAction {
  readonly type = TOGGEL_INFO_KATEGORIE_ACTION;
  constructor(public infoKategorieId: string) {}
}

export class ToggleKopfdatenGruppeAction {
  readonly type = TOGGEL_KOPFDATEN_GRUPPE_ACTION;
  constructor(public feldKey: string) {}
}

export class ToggleRolleAction {
  readonly type = TOGGLE_ROLLE;
  constructor(public rolleId: string) {}
}
