// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { BenutzerZumDienstEinteilenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Lists the actions for a single assignment of a Benutzer to a Dienst. The trigger takes the
 * request body, the effect in effects.command.benutzer-zum-dienst-einteilen sends it and answers
 * with the success or failure action, and both of these return the body and optPayload unchanged.
 * A reducer works with the union at the end, where the type field selects the class and with it
 * the type of payload.
 */
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN = '[VeranstaltungenModul] PostBenutzerZumDienstEinteilen laden';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilen ausführen';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilen laden erfolgreich';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_FEHLER =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilen Ladefehler';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilen nicht ausgeführt (evtl. Offline)';

/**
 * With one argument, as in new PostBenutzerZumDienstEinteilenAction(request), optPayload is null
 * rather than undefined.
 */
export class PostBenutzerZumDienstEinteilenAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN;

  constructor(
    readonly benutzerZumDienstEinteilenRequest: BenutzerZumDienstEinteilenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares its constructor signature with the trigger but not its type, and the effect for this
 * operation is bound to the trigger's type.
 */
export class PostBenutzerZumDienstEinteilenAusfuehrenAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_AUSFUEHREN;

  constructor(
    readonly benutzerZumDienstEinteilenRequest: BenutzerZumDienstEinteilenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request is the second argument, after payload; because payload accepts any value, the
 * compiler would not object to a wrong value in first place.
 */
export class PostBenutzerZumDienstEinteilenErfolgreichAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly benutzerZumDienstEinteilenRequest: BenutzerZumDienstEinteilenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the original request next to the error, so a handler has what it needs to dispatch the
 * trigger again.
 */
export class PostBenutzerZumDienstEinteilenFehlerAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly benutzerZumDienstEinteilenRequest: BenutzerZumDienstEinteilenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBenutzerZumDienstEinteilenNichtAusgefuehrtAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBenutzerZumDienstEinteilenActions =
  | PostBenutzerZumDienstEinteilenAction
  | PostBenutzerZumDienstEinteilenErfolgreichAction
  | PostBenutzerZumDienstEinteilenFehlerAction;
