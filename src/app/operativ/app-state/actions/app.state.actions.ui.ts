/*
 * Defines actions that carry a selection as whole records, so a receiver needs no lookup by id.
 * Funktionsbereich and Checkliste travel in one action and therefore change together.
 */
import type { Aufgabe, Checkliste, Funktionsbereich } from '@lumra-app/clients/veranstaltungen';

export const SETZE_FUNKTIONSBEREICH_CHECKLISTE_ACTION = '[AppState] Setze Funktionsbereich und Checkliste';
export const SETZE_AUFGABE_ACTION = '[AppState] Setze Aufgabe';

export class SetzeFunktionsbereichChecklisteAction {
  readonly type = SETZE_FUNKTIONSBEREICH_CHECKLISTE_ACTION;
  constructor(
    public funktionsbereich: Funktionsbereich,
    public checkliste: Checkliste,
  ) {}
}

export class SetzeAufgabeAction {
  readonly type = SETZE_AUFGABE_ACTION;
  constructor(public aufgabe: Aufgabe) {}
}
