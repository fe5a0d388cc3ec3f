// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { PhasenVeranstaltungFunktionsbereiche } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for loading the Funktionsbereiche checklists of one Veranstaltung.
 * Each class pins its type field to one of the string constants, so a check on type narrows the
 * union at the end to a single class. That union holds the start, success and failure actions; the
 * AUSFUEHREN and NICHT_AUSGEFUEHRT ones stay outside it, so a reducer typed with it gets no typed
 * case for them. The veranstaltung_id goes along with the start and with both outcomes, which lets
 * a receiver file a result under the right Veranstaltung.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklisten laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklisten ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklisten laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklisten Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklisten nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungFunktionsbereicheChecklistenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the start action, so the type value alone tells the two apart.
 */
export class GetVeranstaltungFunktionsbereicheChecklistenAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is a list of phases, so an empty array is still a success and not a failure.
 */
export class GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ERFOLGREICH;

  constructor(
    readonly payload: PhasenVeranstaltungFunktionsbereiche[],
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheChecklistenFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without a veranstaltung_id here, a handler that needs one has to find it in optPayload.
 */
export class GetVeranstaltungFunktionsbereicheChecklistenNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereicheChecklistenActions =
  | GetVeranstaltungFunktionsbereicheChecklistenAction
  | GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction
  | GetVeranstaltungFunktionsbereicheChecklistenFehlerAction;
