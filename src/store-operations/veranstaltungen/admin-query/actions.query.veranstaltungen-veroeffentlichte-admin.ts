// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Declares the actions for the admin query on veröffentlichte Veranstaltungen, from the request
 * through to success, failure or a query that was not executed. No id is involved, so a result is
 * identified by its type string and, where the caller wants more, by optPayload. The union at the
 * end of the file brings together request, success and failure, and its members are discriminated
 * by type.
 */
export const GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN =
  '[VeranstaltungenModul] GetVeranstaltungenVeroeffentlichteAdmin laden';
export const GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungenVeroeffentlichteAdmin ausführen';
export const GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenVeroeffentlichteAdmin laden erfolgreich';
export const GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungenVeroeffentlichteAdmin Ladefehler';
/**
 * The text is the runtime identity of the action as well as its label in logs and developer tools,
 * so rewording it affects any code that compares against a literal copy instead of this constant.
 */
export const GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenVeroeffentlichteAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenVeroeffentlichteAdminAction {
  readonly type = GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenVeroeffentlichteAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Because payload is unknown, a change in the shape of the answer does not surface as a type error
 * here, but where the value is cast.
 */
export class GetVeranstaltungenVeroeffentlichteAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenVeroeffentlichteAdminFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenVeroeffentlichteAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenVeroeffentlichteAdminActions =
  | GetVeranstaltungenVeroeffentlichteAdminAction
  | GetVeranstaltungenVeroeffentlichteAdminErfolgreichAction
  | GetVeranstaltungenVeroeffentlichteAdminFehlerAction;
