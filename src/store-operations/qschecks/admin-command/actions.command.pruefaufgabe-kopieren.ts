// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefaufgabeRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Models copying a Pruefaufgabe as store actions for start, execution, success, failure and not
 * being executed. The request type is the same one that removal uses, so the type string is what
 * marks a call as a copy. Start, success and failure form the exported union; a reducer that also
 * has to react to the other two needs a wider action type.
 */
export const POST_PRUEFAUFGABE_KOPIEREN = '[QschecksModul] PostPruefaufgabeKopieren laden';
export const POST_PRUEFAUFGABE_KOPIEREN_AUSFUEHREN = '[QschecksModul] PostPruefaufgabeKopieren ausführen';
export const POST_PRUEFAUFGABE_KOPIEREN_ERFOLGREICH = '[QschecksModul] PostPruefaufgabeKopieren laden erfolgreich';
export const POST_PRUEFAUFGABE_KOPIEREN_FEHLER = '[QschecksModul] PostPruefaufgabeKopieren Ladefehler';
export const POST_PRUEFAUFGABE_KOPIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefaufgabeKopieren nicht ausgeführt (evtl. Offline)';

export class PostPruefaufgabeKopierenAction {
  readonly type = POST_PRUEFAUFGABE_KOPIEREN;

  /**
   * Leaving out optPayload, or passing undefined, stores null, so consumers can test for null when
   * no extra data was given.
   */
  constructor(
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeKopierenAusfuehrenAction {
  readonly type = POST_PRUEFAUFGABE_KOPIEREN_AUSFUEHREN;

  constructor(
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeKopierenErfolgreichAction {
  readonly type = POST_PRUEFAUFGABE_KOPIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Pairs the RequestError with the request that failed, which lets a handler report or repeat the
 * copy without looking the request up elsewhere.
 */
export class PostPruefaufgabeKopierenFehlerAction {
  readonly type = POST_PRUEFAUFGABE_KOPIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeKopierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFAUFGABE_KOPIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefaufgabeKopierenActions =
  PostPruefaufgabeKopierenAction | PostPruefaufgabeKopierenErfolgreichAction | PostPruefaufgabeKopierenFehlerAction;
