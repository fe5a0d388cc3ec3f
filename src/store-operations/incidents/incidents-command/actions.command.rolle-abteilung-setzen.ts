// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsRolleOptionenRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Represents assigning a department to a role as a set of store actions. The request goes in with
 * the trigger and is handed on in the success and failure actions, so neither a reducer nor a
 * later effect has to look it up in the state. The imports supply types alone and vanish at
 * compile time, leaving plain classes and strings.
 */
export const POST_ROLLE_ABTEILUNG_SETZEN = '[IncidentsModul] PostRolleAbteilungSetzen laden';
export const POST_ROLLE_ABTEILUNG_SETZEN_AUSFUEHREN = '[IncidentsModul] PostRolleAbteilungSetzen ausführen';
export const POST_ROLLE_ABTEILUNG_SETZEN_ERFOLGREICH = '[IncidentsModul] PostRolleAbteilungSetzen laden erfolgreich';
export const POST_ROLLE_ABTEILUNG_SETZEN_FEHLER = '[IncidentsModul] PostRolleAbteilungSetzen Ladefehler';
export const POST_ROLLE_ABTEILUNG_SETZEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostRolleAbteilungSetzen nicht ausgeführt (evtl. Offline)';

export class PostRolleAbteilungSetzenAction {
  readonly type = POST_ROLLE_ABTEILUNG_SETZEN;

  constructor(
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleAbteilungSetzenAusfuehrenAction {
  readonly type = POST_ROLLE_ABTEILUNG_SETZEN_AUSFUEHREN;

  constructor(
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Argument order matters: with `payload` typed unknown, the compiler checks just the second
 * argument against the request type, so a wrong first argument goes unnoticed.
 */
export class PostRolleAbteilungSetzenErfolgreichAction {
  readonly type = POST_ROLLE_ABTEILUNG_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleAbteilungSetzenFehlerAction {
  readonly type = POST_ROLLE_ABTEILUNG_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentsRolleOptionenRequest: IncidentsRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer switching over the union below has no case for this type; reacting to a skipped
 * command takes a handler that matches the constant itself.
 */
export class PostRolleAbteilungSetzenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_ABTEILUNG_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleAbteilungSetzenActions =
  PostRolleAbteilungSetzenAction | PostRolleAbteilungSetzenErfolgreichAction | PostRolleAbteilungSetzenFehlerAction;
