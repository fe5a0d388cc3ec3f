// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefAntwortModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions that take a PruefAntwortModelRequest through the store. The start action
 * holds the request, and the Erfolgreich and Fehler classes have room for it again beside the
 * response or the error, so a reducer can find the entry concerned without having remembered it.
 * The union at the end combines these three, while Ausfuehren and NichtAusgefuehrt are declared
 * but left out of it.
 */
export const POST_PRUEF_ANTWORT_AKTUALISIEREN = '[QschecksModul] PostPruefAntwortAktualisieren laden';
export const POST_PRUEF_ANTWORT_AKTUALISIEREN_AUSFUEHREN = '[QschecksModul] PostPruefAntwortAktualisieren ausführen';
export const POST_PRUEF_ANTWORT_AKTUALISIEREN_ERFOLGREICH =
  '[QschecksModul] PostPruefAntwortAktualisieren laden erfolgreich';
export const POST_PRUEF_ANTWORT_AKTUALISIEREN_FEHLER = '[QschecksModul] PostPruefAntwortAktualisieren Ladefehler';
export const POST_PRUEF_ANTWORT_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefAntwortAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostPruefAntwortAktualisierenAction {
  /**
   * Without readonly the property would widen to string, and a check on type could no longer
   * narrow the union.
   */
  readonly type = POST_PRUEF_ANTWORT_AKTUALISIEREN;

  constructor(
    readonly pruefAntwortModelRequest: PruefAntwortModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefAntwortAktualisierenAusfuehrenAction {
  readonly type = POST_PRUEF_ANTWORT_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly pruefAntwortModelRequest: PruefAntwortModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefAntwortAktualisierenErfolgreichAction {
  readonly type = POST_PRUEF_ANTWORT_AKTUALISIEREN_ERFOLGREICH;

  /**
   * The response is typed unknown, so its fields cannot be read without a check; the typed data is
   * in pruefAntwortModelRequest.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefAntwortModelRequest: PruefAntwortModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefAntwortAktualisierenFehlerAction {
  readonly type = POST_PRUEF_ANTWORT_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefAntwortModelRequest: PruefAntwortModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefAntwortAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEF_ANTWORT_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  /**
   * With no argument the action holds just its type and null, so it names no request.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefAntwortAktualisierenActions =
  | PostPruefAntwortAktualisierenAction
  | PostPruefAntwortAktualisierenErfolgreichAction
  | PostPruefAntwortAktualisierenFehlerAction;
