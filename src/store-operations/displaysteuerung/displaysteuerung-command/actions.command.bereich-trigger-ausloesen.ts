// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichTriggerRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for firing a Bereich trigger on the display control. The starting
 * action carries the request, and the success and failure actions have room for that request
 * beside the response or error. The classes only hold data: creating one sends nothing, and it
 * takes effect once dispatched to the store.
 */
export const POST_BEREICH_TRIGGER_AUSLOESEN = '[DisplaysteuerungModul] PostBereichTriggerAusloesen laden';
export const POST_BEREICH_TRIGGER_AUSLOESEN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichTriggerAusloesen ausführen';
export const POST_BEREICH_TRIGGER_AUSLOESEN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichTriggerAusloesen laden erfolgreich';
export const POST_BEREICH_TRIGGER_AUSLOESEN_FEHLER = '[DisplaysteuerungModul] PostBereichTriggerAusloesen Ladefehler';
export const POST_BEREICH_TRIGGER_AUSLOESEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichTriggerAusloesen nicht ausgeführt (evtl. Offline)';

export class PostBereichTriggerAusloesenAction {
  readonly type = POST_BEREICH_TRIGGER_AUSLOESEN;

  constructor(
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares its fields with the starting action, so TypeScript tells the two apart by the literal
 * type alone.
 */
export class PostBereichTriggerAusloesenAusfuehrenAction {
  readonly type = POST_BEREICH_TRIGGER_AUSLOESEN_AUSFUEHREN;

  constructor(
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The unknown payload forces a check before use; what was triggered can be read from
 * bereichTriggerRequest.
 */
export class PostBereichTriggerAusloesenErfolgreichAction {
  readonly type = POST_BEREICH_TRIGGER_AUSLOESEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerAusloesenFehlerAction {
  readonly type = POST_BEREICH_TRIGGER_AUSLOESEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither the request nor an error is included, so this cannot be handled like the failure action,
 * which has both.
 */
export class PostBereichTriggerAusloesenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_TRIGGER_AUSLOESEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichTriggerAusloesenActions =
  | PostBereichTriggerAusloesenAction
  | PostBereichTriggerAusloesenErfolgreichAction
  | PostBereichTriggerAusloesenFehlerAction;
