// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Models the sending of the Eskalation for an Aufgabe of a Veranstaltung as store actions. A
 * dispatched trigger is picked up by the effect in
 * effects.command.veranstaltung-aufgabe-eskalation-versenden, which posts the VeranstaltungRequest
 * and answers with the success or failure action. Both outcomes carry the request and optPayload
 * of their trigger, so results can be matched to requests even when they return in a different
 * order.
 */
export const POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeEskalationVersenden laden';
export const POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeEskalationVersenden ausführen';
export const POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeEskalationVersenden laden erfolgreich';
export const POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeEskalationVersenden Ladefehler';
export const POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeEskalationVersenden nicht ausgeführt (evtl. Offline)';

/**
 * Takes the same arguments as the Erinnerung trigger, so picking the wrong class compiles without
 * complaint and sends the other command.
 */
export class PostVeranstaltungAufgabeEskalationVersendenAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A separate type from the trigger, to which the effect of this operation is not bound.
 */
export class PostVeranstaltungAufgabeEskalationVersendenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer can rely on veranstaltungRequest being typed, while payload has to be narrowed before
 * its content is used.
 */
export class PostVeranstaltungAufgabeEskalationVersendenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Argument order matches the success action: result first, then request, then optPayload, with
 * null for an omitted optPayload.
 */
export class PostVeranstaltungAufgabeEskalationVersendenFehlerAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the success and failure actions it names no request, so code that waits for it has to
 * identify its call through optPayload.
 */
export class PostVeranstaltungAufgabeEskalationVersendenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungAufgabeEskalationVersendenActions =
  | PostVeranstaltungAufgabeEskalationVersendenAction
  | PostVeranstaltungAufgabeEskalationVersendenErfolgreichAction
  | PostVeranstaltungAufgabeEskalationVersendenFehlerAction;
