// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefaufgabeModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for submitting a PruefaufgabeModelRequest and for reporting how that went.
 * The request is set on the start action and is a required argument of the Erfolgreich and Fehler
 * actions too, each of which puts its payload in front. A reducer tells the steps apart by the
 * type string, so changing a text changes the match wherever the string is written out instead of
 * imported.
 */
export const POST_PRUEFAUFGABE_AKTUALISIEREN = '[QschecksModul] PostPruefaufgabeAktualisieren laden';
export const POST_PRUEFAUFGABE_AKTUALISIEREN_AUSFUEHREN = '[QschecksModul] PostPruefaufgabeAktualisieren ausführen';
export const POST_PRUEFAUFGABE_AKTUALISIEREN_ERFOLGREICH =
  '[QschecksModul] PostPruefaufgabeAktualisieren laden erfolgreich';
export const POST_PRUEFAUFGABE_AKTUALISIEREN_FEHLER = '[QschecksModul] PostPruefaufgabeAktualisieren Ladefehler';
export const POST_PRUEFAUFGABE_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefaufgabeAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostPruefaufgabeAktualisierenAction {
  readonly type = POST_PRUEFAUFGABE_AKTUALISIEREN;

  constructor(
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeAktualisierenAusfuehrenAction {
  readonly type = POST_PRUEFAUFGABE_AKTUALISIEREN_AUSFUEHREN;

  /**
   * Takes the same arguments as the start action; the type string is what separates the two at
   * runtime.
   */
  constructor(
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeAktualisierenErfolgreichAction {
  readonly type = POST_PRUEFAUFGABE_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeAktualisierenFehlerAction {
  readonly type = POST_PRUEFAUFGABE_AKTUALISIEREN_FEHLER;

  /**
   * payload is a RequestError here but unknown in the success action, so check type before reading
   * error fields.
   */
  constructor(
    readonly payload: RequestError,
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFAUFGABE_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  /**
   * optPayload is the sole link back to the caller, as the request is not a parameter.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefaufgabeAktualisierenActions =
  | PostPruefaufgabeAktualisierenAction
  | PostPruefaufgabeAktualisierenErfolgreichAction
  | PostPruefaufgabeAktualisierenFehlerAction;
