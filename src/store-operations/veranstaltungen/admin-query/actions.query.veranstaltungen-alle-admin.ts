// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Declares the actions for an admin query without any id, covering its request, execution,
 * success, failure and not-executed stages. As there is no key, the result actions hold just the
 * payload or error plus optPayload, and nothing in them separates two overlapping requests unless
 * the caller puts a marker into optPayload. The union at the end of the file joins request,
 * success and failure for reducers.
 */
export const GET_VERANSTALTUNGEN_ALLE_ADMIN = '[VeranstaltungenModul] GetVeranstaltungenAlleAdmin laden';
export const GET_VERANSTALTUNGEN_ALLE_ADMIN_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungenAlleAdmin ausführen';
export const GET_VERANSTALTUNGEN_ALLE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenAlleAdmin laden erfolgreich';
export const GET_VERANSTALTUNGEN_ALLE_ADMIN_FEHLER = '[VeranstaltungenModul] GetVeranstaltungenAlleAdmin Ladefehler';
export const GET_VERANSTALTUNGEN_ALLE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenAlleAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenAlleAdminAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_ADMIN;

  /**
   * The sole argument is optional context; with no argument the field is null, and new
   * GetVeranstaltungenAlleAdminAction() is a complete request.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenAlleAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenAlleAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The RequestError sits in payload, so reading that field without checking type first can mix up
 * error and result.
 */
export class GetVeranstaltungenAlleAdminFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenAlleAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenAlleAdminActions =
  | GetVeranstaltungenAlleAdminAction
  | GetVeranstaltungenAlleAdminErfolgreichAction
  | GetVeranstaltungenAlleAdminFehlerAction;
