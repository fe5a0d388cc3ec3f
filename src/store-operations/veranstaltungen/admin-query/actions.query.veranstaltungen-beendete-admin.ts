// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Declares the actions for the admin query on beendete Veranstaltungen. The request has no key,
 * and success or failure adds the payload or the RequestError in front of the optional context.
 * Since the class shapes match those of the other list queries, reducers depend on the type string
 * to keep this list separate. The exported union limits them to request, success and failure.
 */
export const GET_VERANSTALTUNGEN_BEENDETE_ADMIN = '[VeranstaltungenModul] GetVeranstaltungenBeendeteAdmin laden';
export const GET_VERANSTALTUNGEN_BEENDETE_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungenBeendeteAdmin ausführen';
export const GET_VERANSTALTUNGEN_BEENDETE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenBeendeteAdmin laden erfolgreich';
export const GET_VERANSTALTUNGEN_BEENDETE_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungenBeendeteAdmin Ladefehler';
export const GET_VERANSTALTUNGEN_BEENDETE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenBeendeteAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenBeendeteAdminAction {
  readonly type = GET_VERANSTALTUNGEN_BEENDETE_ADMIN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Not a member of the union below, so a switch over that union has no case for it, and adding one
 * is a compile error.
 */
export class GetVeranstaltungenBeendeteAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_BEENDETE_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenBeendeteAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_BEENDETE_ADMIN_ERFOLGREICH;

  /**
   * payload has no default and must be passed, even when the answer is empty; optPayload may be
   * left out.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenBeendeteAdminFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_BEENDETE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenBeendeteAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_BEENDETE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenBeendeteAdminActions =
  | GetVeranstaltungenBeendeteAdminAction
  | GetVeranstaltungenBeendeteAdminErfolgreichAction
  | GetVeranstaltungenBeendeteAdminFehlerAction;
