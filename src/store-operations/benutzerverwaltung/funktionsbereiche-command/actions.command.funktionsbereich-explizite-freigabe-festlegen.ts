// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for the command that sets whether a Funktionsbereich needs explicit
 * approval. The trigger carries the request, and the success and failure actions return it with
 * the response or error, so a reducer can read the submitted setting from the outcome action
 * rather than from the response.
 */
export const POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN =
  '[BenutzerverwaltungModul] PostFunktionsbereichExpliziteFreigabeFestlegen laden';
export const POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichExpliziteFreigabeFestlegen ausführen';
export const POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichExpliziteFreigabeFestlegen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichExpliziteFreigabeFestlegen Ladefehler';
export const POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichExpliziteFreigabeFestlegen nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichExpliziteFreigabeFestlegenAction {
  readonly type = POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN;

  /**
   * The field is named after the request type, which contains "Erforderlich", while the action and
   * constant names do not. Reducers must use this long name to reach the request.
   */
  constructor(
    readonly funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest: FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the request and optPayload, so a handler of this action needs no access to the trigger.
 */
export class PostFunktionsbereichExpliziteFreigabeFestlegenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest: FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichExpliziteFreigabeFestlegenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_ERFOLGREICH;

  /**
   * payload stays unknown; the setting that was sent is in the request field, with its type
   * intact.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest: FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichExpliziteFreigabeFestlegenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_FEHLER;

  /**
   * On failure the request holds the value that was asked for, not one known to be in force.
   */
  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest: FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With the request left out, the intended setting cannot be recovered from this action unless the
 * caller put it into optPayload.
 */
export class PostFunktionsbereichExpliziteFreigabeFestlegenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_EXPLIZITE_FREIGABE_FESTLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichExpliziteFreigabeFestlegenActions =
  | PostFunktionsbereichExpliziteFreigabeFestlegenAction
  | PostFunktionsbereichExpliziteFreigabeFestlegenErfolgreichAction
  | PostFunktionsbereichExpliziteFreigabeFestlegenFehlerAction;
