// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefobjektModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Supplies the actions for updating a Pruefobjekt in the store, tied together by the model request
 * and an optional extra value. The start action opens the run, the execute action repeats its data
 * under another type, and the outcome actions add a result or an error. Start, success and failure
 * make up the union for reducers; the remaining two are exported as classes but not part of it.
 */
export const POST_PRUEFOBJEKT_AKTUALISIEREN = '[QschecksModul] PostPruefobjektAktualisieren laden';
export const POST_PRUEFOBJEKT_AKTUALISIEREN_AUSFUEHREN = '[QschecksModul] PostPruefobjektAktualisieren ausführen';
export const POST_PRUEFOBJEKT_AKTUALISIEREN_ERFOLGREICH =
  '[QschecksModul] PostPruefobjektAktualisieren laden erfolgreich';
export const POST_PRUEFOBJEKT_AKTUALISIEREN_FEHLER = '[QschecksModul] PostPruefobjektAktualisieren Ladefehler';
export const POST_PRUEFOBJEKT_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefobjektAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostPruefobjektAktualisierenAction {
  readonly type = POST_PRUEFOBJEKT_AKTUALISIEREN;

  constructor(
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Adding this class to the union would make reducers with exhaustive switches fail to compile
 * until they handle its type.
 */
export class PostPruefobjektAktualisierenAusfuehrenAction {
  readonly type = POST_PRUEFOBJEKT_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektAktualisierenErfolgreichAction {
  readonly type = POST_PRUEFOBJEKT_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektAktualisierenFehlerAction {
  readonly type = POST_PRUEFOBJEKT_AKTUALISIEREN_FEHLER;

  /**
   * The submitted model stays available beside the error, so entered values need not be lost when
   * the update fails.
   */
  constructor(
    readonly payload: RequestError,
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFOBJEKT_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefobjektAktualisierenActions =
  | PostPruefobjektAktualisierenAction
  | PostPruefobjektAktualisierenErfolgreichAction
  | PostPruefobjektAktualisierenFehlerAction;
