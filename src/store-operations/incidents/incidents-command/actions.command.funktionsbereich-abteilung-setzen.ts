// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsFunktionsbereichAbteilungRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for setting a Funktionsbereich/Abteilung on an incident: one class per
 * stage, each with its own type string. A start action and an execute action carry the request,
 * and the outcome is reported as success, failure or not executed. Success and failure repeat the
 * request beside the result, so a handler can match an outcome to its call without keeping state
 * of its own.
 */
export const POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN = '[IncidentsModul] PostFunktionsbereichAbteilungSetzen laden';
export const POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_AUSFUEHREN =
  '[IncidentsModul] PostFunktionsbereichAbteilungSetzen ausführen';
export const POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_ERFOLGREICH =
  '[IncidentsModul] PostFunktionsbereichAbteilungSetzen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_FEHLER =
  '[IncidentsModul] PostFunktionsbereichAbteilungSetzen Ladefehler';
export const POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostFunktionsbereichAbteilungSetzen nicht ausgeführt (evtl. Offline)';

/**
 * The readonly field initialised from a const keeps the literal string type, which lets a switch
 * on type narrow the union at the end to this class.
 */
export class PostFunktionsbereichAbteilungSetzenAction {
  readonly type = POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN;

  constructor(
    readonly incidentsFunktionsbereichAbteilungRequest: IncidentsFunktionsbereichAbteilungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same fields as the start action, so only the type string tells the two apart. It is not in the
 * union below.
 */
export class PostFunktionsbereichAbteilungSetzenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_AUSFUEHREN;

  constructor(
    readonly incidentsFunktionsbereichAbteilungRequest: IncidentsFunktionsbereichAbteilungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The result comes first and the request second, and payload is unknown, so a reader must narrow
 * it before use.
 */
export class PostFunktionsbereichAbteilungSetzenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentsFunktionsbereichAbteilungRequest: IncidentsFunktionsbereichAbteilungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAbteilungSetzenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentsFunktionsbereichAbteilungRequest: IncidentsFunktionsbereichAbteilungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no request; whatever a handler needs to identify the call has to travel in optPayload.
 */
export class PostFunktionsbereichAbteilungSetzenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichAbteilungSetzenActions =
  | PostFunktionsbereichAbteilungSetzenAction
  | PostFunktionsbereichAbteilungSetzenErfolgreichAction
  | PostFunktionsbereichAbteilungSetzenFehlerAction;
