// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Holds the action types and classes of a query keyed by checkliste_id. The trigger and the
 * Ausfuehren action share their fields, the two result actions put a payload in front of them, and
 * the not-executed action keeps optPayload alone. Reducers get a union of three of the five
 * classes.
 */
export const GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN = '[VeranstaltungenModul] GetChecklisteFreigabeRollenAdmin laden';
export const GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetChecklisteFreigabeRollenAdmin ausführen';
export const GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetChecklisteFreigabeRollenAdmin laden erfolgreich';
export const GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetChecklisteFreigabeRollenAdmin Ladefehler';
export const GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetChecklisteFreigabeRollenAdmin nicht ausgeführt (evtl. Offline)';

export class GetChecklisteFreigabeRollenAdminAction {
  readonly type = GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteFreigabeRollenAdminAusfuehrenAction {
  /**
   * This type string is the sole difference from the trigger class, so mixing up the two constants
   * would make the actions indistinguishable at run time.
   */
  readonly type = GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteFreigabeRollenAdminErfolgreichAction {
  readonly type = GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_ERFOLGREICH;

  /**
   * The payload comes before the id here, unlike in the trigger, so arguments cannot be copied
   * over by position.
   */
  constructor(
    readonly payload: unknown,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteFreigabeRollenAdminFehlerAction {
  readonly type = GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_FEHLER;

  /**
   * The error sits in payload too; type tells it apart from a response.
   */
  constructor(
    readonly payload: RequestError,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteFreigabeRollenAdminNichtAusgefuehrtAction {
  readonly type = GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetChecklisteFreigabeRollenAdminActions =
  | GetChecklisteFreigabeRollenAdminAction
  | GetChecklisteFreigabeRollenAdminErfolgreichAction
  | GetChecklisteFreigabeRollenAdminFehlerAction;
