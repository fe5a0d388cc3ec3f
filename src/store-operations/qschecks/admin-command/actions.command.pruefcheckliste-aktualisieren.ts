// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefchecklisteModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions through which an update of a Pruefcheckliste passes in the store. Start and
 * execute hold the model request, success adds an untyped result, and failure adds a RequestError.
 * The not-executed action stands apart, as it has no request and is not in the union; the same
 * union also omits the execute action, leaving reducers with start, success and failure.
 */
export const POST_PRUEFCHECKLISTE_AKTUALISIEREN = '[QschecksModul] PostPruefchecklisteAktualisieren laden';
export const POST_PRUEFCHECKLISTE_AKTUALISIEREN_AUSFUEHREN =
  '[QschecksModul] PostPruefchecklisteAktualisieren ausführen';
export const POST_PRUEFCHECKLISTE_AKTUALISIEREN_ERFOLGREICH =
  '[QschecksModul] PostPruefchecklisteAktualisieren laden erfolgreich';
export const POST_PRUEFCHECKLISTE_AKTUALISIEREN_FEHLER = '[QschecksModul] PostPruefchecklisteAktualisieren Ladefehler';
/**
 * The text gives being offline as a possible cause only, so a handler should not take this action
 * as proof of a lost connection.
 */
export const POST_PRUEFCHECKLISTE_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefchecklisteAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostPruefchecklisteAktualisierenAction {
  readonly type = POST_PRUEFCHECKLISTE_AKTUALISIEREN;

  /**
   * The request is stored by reference and readonly guards just the property, so changing the
   * model object after creating the action changes what later handlers read.
   */
  constructor(
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteAktualisierenAusfuehrenAction {
  readonly type = POST_PRUEFCHECKLISTE_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteAktualisierenErfolgreichAction {
  readonly type = POST_PRUEFCHECKLISTE_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Success has a payload too, but of type unknown; checking type first is what makes payload
 * readable as a RequestError.
 */
export class PostPruefchecklisteAktualisierenFehlerAction {
  readonly type = POST_PRUEFCHECKLISTE_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFCHECKLISTE_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefchecklisteAktualisierenActions =
  | PostPruefchecklisteAktualisierenAction
  | PostPruefchecklisteAktualisierenErfolgreichAction
  | PostPruefchecklisteAktualisierenFehlerAction;
