// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungStatus } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for loading the status of one Veranstaltung. Each outcome repeats the id
 * from the start, so statuses of several Veranstaltungen can be loaded side by side and still be
 * assigned correctly. The three actions a reducer handles are joined in the union at the end and
 * told apart by their literal type.
 */
export const GET_VERANSTALTUNG_STATUS = '[VeranstaltungenModul] GetVeranstaltungStatus laden';
export const GET_VERANSTALTUNG_STATUS_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungStatus ausführen';
export const GET_VERANSTALTUNG_STATUS_ERFOLGREICH = '[VeranstaltungenModul] GetVeranstaltungStatus laden erfolgreich';
export const GET_VERANSTALTUNG_STATUS_FEHLER = '[VeranstaltungenModul] GetVeranstaltungStatus Ladefehler';
export const GET_VERANSTALTUNG_STATUS_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungStatus nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungStatusAction {
  /**
   * Being readonly and set from a const, the field has the exact string as its type and not just
   * string; without that, a switch on type couldn't narrow the union.
   */
  readonly type = GET_VERANSTALTUNG_STATUS;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungStatusAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_STATUS_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is a single VeranstaltungStatus and not a list, so a reducer keeping several must
 * key them by veranstaltung_id.
 */
export class GetVeranstaltungStatusErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_STATUS_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungStatus,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungStatusFehlerAction {
  readonly type = GET_VERANSTALTUNG_STATUS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungStatusNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_STATUS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungStatusActions =
  GetVeranstaltungStatusAction | GetVeranstaltungStatusErfolgreichAction | GetVeranstaltungStatusFehlerAction;
