/*
 * Defines the actions that fill the menu, request the user's rights, store one module's rights and
 * set whether the menu is open.
 */
import type { NaviPage } from '../navi.pages';
import type { Zugriffe } from './navi.reducer';

export const NAVI_SETZEN = '[Navi] Navi setzen';
export const NAVI_BENUTZER_ZUGRIFFE_LADEN = '[Navi] Benutzerzugriffe für alle Boundet Contexte laden';
export const NAVI_BOUNDED_CONTEXT_ZUGRIFF_SETZEN = '[Navi] Bounded Context Zugriff setzen';
export const NAVI_OPEN = '[Navi] Offen Status true oder false setzen';

export class NaviSetzenAction {
  readonly type = NAVI_SETZEN;
  constructor(public pages: NaviPage[]) {}
}

export class NaviBenutzerZugriffeLadenAction {
  readonly type = NAVI_BENUTZER_ZUGRIFFE_LADEN;
}

/**
 * `K` ties the record to its module, so rights of one module cannot be passed under another's key.
 * Null counts as no access.
 */
export class NaviBoundedContextZugriffSetzenAction<K extends keyof Zugriffe = keyof Zugriffe> {
  readonly type = NAVI_BOUNDED_CONTEXT_ZUGRIFF_SETZEN;
  constructor(
    public boundedContect: K,
    public zugriff: Zugriffe[K] | null,
  ) {}
}

export class NaviOpenAction {
  readonly type = NAVI_OPEN;
  constructor(public open: boolean) {}
}
