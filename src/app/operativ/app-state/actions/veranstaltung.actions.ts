/*
 * Defines the action that chooses an event, where null means that none is chosen, and one without
 * payload that asks for the page's data.
 */
import type { Veranstaltung } from '@lumra-app/clients/veranstaltungen';

export const AKTUELLE_VERANSTALTUNG_SETZEN = '[Veranstaltung] Aktuelle Veranstaltung Setzen';
export const PAGE_DATEN_LADEN = '[Veranstaltung] Daten Laden';

export class AktuelleVeranstaltungSetzenAction {
  readonly type = AKTUELLE_VERANSTALTUNG_SETZEN;
  constructor(public payload: Veranstaltung | null) {}
}

export class PageLoadDataAction {
  readonly type = PAGE_DATEN_LADEN;
}
