// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungDetail } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Models the loading of one Veranstaltung's Deckblatt, from the request to its possible outcomes.
 * The id given to the load action is a field of the execute, success and failure actions too, so
 * no outcome of a completed request has to be matched by timing. Reducers see the load, success
 * and failure actions through the union; the other two stay outside it.
 */
export const GET_VERANSTALTUNG_DECKBLATT = '[VeranstaltungenModul] GetVeranstaltungDeckblatt laden';
export const GET_VERANSTALTUNG_DECKBLATT_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungDeckblatt ausführen';
export const GET_VERANSTALTUNG_DECKBLATT_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDeckblatt laden erfolgreich';
export const GET_VERANSTALTUNG_DECKBLATT_FEHLER = '[VeranstaltungenModul] GetVeranstaltungDeckblatt Ladefehler';
export const GET_VERANSTALTUNG_DECKBLATT_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDeckblatt nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungDeckblattAction {
  readonly type = GET_VERANSTALTUNG_DECKBLATT;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDeckblattAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DECKBLATT_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is typed as VeranstaltungDetail; there is no separate type for the Deckblatt.
 */
export class GetVeranstaltungDeckblattErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DECKBLATT_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungDetail,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares the field name payload with the success action but holds a RequestError, so check type
 * before reading it.
 */
export class GetVeranstaltungDeckblattFehlerAction {
  readonly type = GET_VERANSTALTUNG_DECKBLATT_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes optPayload alone, so the id is not available from this action's own fields.
 */
export class GetVeranstaltungDeckblattNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DECKBLATT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDeckblattActions =
  GetVeranstaltungDeckblattAction | GetVeranstaltungDeckblattErfolgreichAction | GetVeranstaltungDeckblattFehlerAction;
