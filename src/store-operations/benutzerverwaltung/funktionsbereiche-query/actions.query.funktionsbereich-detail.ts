// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichDetail } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for loading the details of one Funktionsbereich. The
 * starting action names the id, the success action brings a FunktionsbereichDetail and the failure
 * action a RequestError. Both outcomes use the field name payload, so type must be checked first
 * to know which of the two it holds.
 */
export const GET_FUNKTIONSBEREICH_DETAIL = '[BenutzerverwaltungModul] GetFunktionsbereichDetail laden';
export const GET_FUNKTIONSBEREICH_DETAIL_AUSFUEHREN = '[BenutzerverwaltungModul] GetFunktionsbereichDetail ausführen';
export const GET_FUNKTIONSBEREICH_DETAIL_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereichDetail laden erfolgreich';
export const GET_FUNKTIONSBEREICH_DETAIL_FEHLER = '[BenutzerverwaltungModul] GetFunktionsbereichDetail Ladefehler';
export const GET_FUNKTIONSBEREICH_DETAIL_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereichDetail nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichDetailAction {
  readonly type = GET_FUNKTIONSBEREICH_DETAIL;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichDetailAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_DETAIL_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The id is kept beside the payload, so a reducer can drop an answer that arrives after the user
 * has moved on to another Funktionsbereich.
 */
export class GetFunktionsbereichDetailErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_DETAIL_ERFOLGREICH;

  constructor(
    readonly payload: FunktionsbereichDetail,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Narrowing on type turns payload into a RequestError here, with no cast needed.
 */
export class GetFunktionsbereichDetailFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_DETAIL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports neither a result nor an error, so there is no payload field to read.
 */
export class GetFunktionsbereichDetailNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_DETAIL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichDetailActions =
  GetFunktionsbereichDetailAction | GetFunktionsbereichDetailErfolgreichAction | GetFunktionsbereichDetailFehlerAction;
