// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsRolleBerechtigungenRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Covers setting the permissions of an incidents role with store actions for the start, the
 * execution and the possible outcomes. Handlers select an action by its string constant, and
 * TypeScript uses the same literal to pick the matching class from the union. The request is kept
 * on the trigger, the execute variant and both results, which lets several commands of this kind
 * be in progress without a reducer mixing up their answers.
 */
export const POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN =
  '[IncidentsModul] PostIncidentsRolleBerechtigungenSetzen laden';
export const POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN =
  '[IncidentsModul] PostIncidentsRolleBerechtigungenSetzen ausführen';
export const POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentsRolleBerechtigungenSetzen laden erfolgreich';
export const POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER =
  '[IncidentsModul] PostIncidentsRolleBerechtigungenSetzen Ladefehler';
export const POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentsRolleBerechtigungenSetzen nicht ausgeführt (evtl. Offline)';

export class PostIncidentsRolleBerechtigungenSetzenAction {
  readonly type = POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN;

  /**
   * Parameter properties declare and assign the fields in one step, which is why the body is
   * empty. `readonly` is a compile-time rule: it blocks reassigning the field but does not freeze
   * the request object.
   */
  constructor(
    readonly incidentsRolleBerechtigungenRequest: IncidentsRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentsRolleBerechtigungenSetzenAusfuehrenAction {
  readonly type = POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN;

  constructor(
    readonly incidentsRolleBerechtigungenRequest: IncidentsRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentsRolleBerechtigungenSetzenErfolgreichAction {
  readonly type = POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentsRolleBerechtigungenRequest: IncidentsRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentsRolleBerechtigungenSetzenFehlerAction {
  readonly type = POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentsRolleBerechtigungenRequest: IncidentsRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Means something other than the failure action: there is no error to show and no request to read,
 * just what the dispatcher put in `optPayload`, or null.
 */
export class PostIncidentsRolleBerechtigungenSetzenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentsRolleBerechtigungenSetzenActions =
  | PostIncidentsRolleBerechtigungenSetzenAction
  | PostIncidentsRolleBerechtigungenSetzenErfolgreichAction
  | PostIncidentsRolleBerechtigungenSetzenFehlerAction;
