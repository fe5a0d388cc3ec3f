// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { BenutzerZumDienstEinteilenMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for assigning Benutzer to a Dienst through the Multi request. One
 * trigger carries one request object, which the effect in
 * effects.command.benutzer-zum-dienst-einteilen-multi posts in a single call, so the store hears
 * one success or one failure for the request as a whole. Its type strings differ from those of the
 * single assignment just by the word Multi, which is enough because NgRx compares the full string.
 */
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilenMulti laden';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_AUSFUEHREN =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilenMulti ausführen';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_ERFOLGREICH =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilenMulti laden erfolgreich';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_FEHLER =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilenMulti Ladefehler';
export const POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostBenutzerZumDienstEinteilenMulti nicht ausgeführt (evtl. Offline)';

/**
 * The action keeps a reference to the request object, so changing that object after dispatch would
 * also change what the outcome action reports.
 */
export class PostBenutzerZumDienstEinteilenMultiAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI;

  constructor(
    readonly benutzerZumDienstEinteilenMultiRequest: BenutzerZumDienstEinteilenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally equal to the trigger apart from type, which is what stops the compiler from
 * accepting one for the other.
 */
export class PostBenutzerZumDienstEinteilenMultiAusfuehrenAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_AUSFUEHREN;

  constructor(
    readonly benutzerZumDienstEinteilenMultiRequest: BenutzerZumDienstEinteilenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The typed request is the dependable source for what was asked, since payload is unknown and has
 * to be narrowed first.
 */
export class PostBenutzerZumDienstEinteilenMultiErfolgreichAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly benutzerZumDienstEinteilenMultiRequest: BenutzerZumDienstEinteilenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The failure refers to the whole request; no field of this action singles out a part of it.
 */
export class PostBenutzerZumDienstEinteilenMultiFehlerAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly benutzerZumDienstEinteilenMultiRequest: BenutzerZumDienstEinteilenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBenutzerZumDienstEinteilenMultiNichtAusgefuehrtAction {
  readonly type = POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBenutzerZumDienstEinteilenMultiActions =
  | PostBenutzerZumDienstEinteilenMultiAction
  | PostBenutzerZumDienstEinteilenMultiErfolgreichAction
  | PostBenutzerZumDienstEinteilenMultiFehlerAction;
