// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Supplies the actions for recording a task as not OK. The start action and both outcomes carry
 * the same AufgabeRequest, which lets a reducer update the entry concerned without remembering the
 * call. The constants differ from the OK variant only by the "Nicht" part of the text, and that
 * part alone keeps the two commands from triggering each other.
 */
export const POST_AUFGABE_NICHT_OK_ERFASSEN = '[VeranstaltungenModul] PostAufgabeNichtOkErfassen laden';
export const POST_AUFGABE_NICHT_OK_ERFASSEN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeNichtOkErfassen ausführen';
export const POST_AUFGABE_NICHT_OK_ERFASSEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabeNichtOkErfassen laden erfolgreich';
export const POST_AUFGABE_NICHT_OK_ERFASSEN_FEHLER = '[VeranstaltungenModul] PostAufgabeNichtOkErfassen Ladefehler';
export const POST_AUFGABE_NICHT_OK_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeNichtOkErfassen nicht ausgeführt (evtl. Offline)';

export class PostAufgabeNichtOkErfassenAction {
  readonly type = POST_AUFGABE_NICHT_OK_ERFASSEN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the start action's fields under its own type, so an effect that listens for the start
 * constant does not react to it.
 */
export class PostAufgabeNichtOkErfassenAusfuehrenAction {
  readonly type = POST_AUFGABE_NICHT_OK_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * What the service returned sits in payload, untyped; the request is the only field here with a
 * known shape.
 */
export class PostAufgabeNichtOkErfassenErfolgreichAction {
  readonly type = POST_AUFGABE_NICHT_OK_ERFASSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeNichtOkErfassenFehlerAction {
  readonly type = POST_AUFGABE_NICHT_OK_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Only optPayload survives into this action, so a caller that wants to identify the task must have
 * put it there.
 */
export class PostAufgabeNichtOkErfassenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_NICHT_OK_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeNichtOkErfassenActions =
  | PostAufgabeNichtOkErfassenAction
  | PostAufgabeNichtOkErfassenErfolgreichAction
  | PostAufgabeNichtOkErfassenFehlerAction;
