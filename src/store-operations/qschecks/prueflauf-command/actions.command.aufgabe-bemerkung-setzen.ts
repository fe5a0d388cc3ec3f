// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAufgabeBemerkungRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for setting the remark on an Aufgabe of a Prueflauf. The start action
 * carries the request, and the Erfolgreich and Fehler actions repeat it next to the answer or the
 * error, so a reducer can tell which Aufgabe was affected. The Ausfuehren action has the same
 * shape as the start action but its own type, which keeps the two apart for anything that listens
 * by type.
 */
export const POST_AUFGABE_BEMERKUNG_SETZEN = '[QschecksModul] PostAufgabeBemerkungSetzen laden';
export const POST_AUFGABE_BEMERKUNG_SETZEN_AUSFUEHREN = '[QschecksModul] PostAufgabeBemerkungSetzen ausführen';
export const POST_AUFGABE_BEMERKUNG_SETZEN_ERFOLGREICH = '[QschecksModul] PostAufgabeBemerkungSetzen laden erfolgreich';
export const POST_AUFGABE_BEMERKUNG_SETZEN_FEHLER = '[QschecksModul] PostAufgabeBemerkungSetzen Ladefehler';
export const POST_AUFGABE_BEMERKUNG_SETZEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostAufgabeBemerkungSetzen nicht ausgeführt (evtl. Offline)';

export class PostAufgabeBemerkungSetzenAction {
  readonly type = POST_AUFGABE_BEMERKUNG_SETZEN;

  /**
   * Stores a reference to the request, not a copy. Since readonly only prevents reassigning the
   * field, a caller that changes the object afterwards changes the action as well.
   */
  constructor(
    readonly prueflaufAufgabeBemerkungRequest: PrueflaufAufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBemerkungSetzenAusfuehrenAction {
  readonly type = POST_AUFGABE_BEMERKUNG_SETZEN_AUSFUEHREN;

  constructor(
    readonly prueflaufAufgabeBemerkungRequest: PrueflaufAufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBemerkungSetzenErfolgreichAction {
  readonly type = POST_AUFGABE_BEMERKUNG_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly prueflaufAufgabeBemerkungRequest: PrueflaufAufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBemerkungSetzenFehlerAction {
  readonly type = POST_AUFGABE_BEMERKUNG_SETZEN_FEHLER;

  /**
   * The payload is a RequestError here but unknown on success, so check type before reading it.
   */
  constructor(
    readonly payload: RequestError,
    readonly prueflaufAufgabeBemerkungRequest: PrueflaufAufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBemerkungSetzenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_BEMERKUNG_SETZEN_NICHT_AUSGEFUEHRT;

  /**
   * The request is not included; a handler that needs it must get it through optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeBemerkungSetzenActions =
  | PostAufgabeBemerkungSetzenAction
  | PostAufgabeBemerkungSetzenErfolgreichAction
  | PostAufgabeBemerkungSetzenFehlerAction;
