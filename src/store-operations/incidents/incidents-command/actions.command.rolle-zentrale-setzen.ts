// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsRolleOptionenRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Represents the Zentrale setting of a role as store actions. It uses the same request type as the
 * Abteilung command, so the request alone does not show which of the two settings is meant; the
 * action's `type` does. Both results keep the request and the optional payload, so whoever
 * dispatched the trigger can recognise the answer by the data it sent.
 */
export const POST_ROLLE_ZENTRALE_SETZEN = '[IncidentsModul] PostRolleZentraleSetzen laden';
export const POST_ROLLE_ZENTRALE_SETZEN_AUSFUEHREN = '[IncidentsModul] PostRolleZentraleSetzen ausführen';
export const POST_ROLLE_ZENTRALE_SETZEN_ERFOLGREICH = '[IncidentsModul] PostRolleZentraleSetzen laden erfolgreich';
export const POST_ROLLE_ZENTRALE_SETZEN_FEHLER = '[IncidentsModul] PostRolleZentraleSetzen Ladefehler';
export const POST_ROLLE_ZENTRALE_SETZEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostRolleZentraleSetzen nicht ausgeführt (evtl. Offline)';

export class PostRolleZentraleSetzenAction {
  readonly type = POST_ROLLE_ZENTRALE_SETZEN;

  constructor(
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally equal to the trigger apart from the literal `type`, and that literal is what stops
 * the compiler from accepting one class in place of the other.
 */
export class PostRolleZentraleSetzenAusfuehrenAction {
  readonly type = POST_ROLLE_ZENTRALE_SETZEN_AUSFUEHREN;

  constructor(
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleZentraleSetzenErfolgreichAction {
  readonly type = POST_ROLLE_ZENTRALE_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleZentraleSetzenFehlerAction {
  readonly type = POST_ROLLE_ZENTRALE_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * `optPayload` is the one link back to the dispatcher here, so a caller that wants to match a
 * skipped command must have supplied it.
 */
export class PostRolleZentraleSetzenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_ZENTRALE_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleZentraleSetzenActions =
  PostRolleZentraleSetzenAction | PostRolleZentraleSetzenErfolgreichAction | PostRolleZentraleSetzenFehlerAction;
