// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Reducers and other handlers should refer to these constants and not to copies of the text, so
 * that a changed string stays in step everywhere.
 */
export const GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN = '[VeranstaltungenModul] GetVeranstaltungBenutzerListeAdmin laden';
export const GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerListeAdmin ausführen';
export const GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerListeAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerListeAdmin Ladefehler';
export const GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerListeAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungBenutzerListeAdminAction {
  /**
   * The literal type taken from the constant is what lets a check on type pick out this class
   * within the union.
   */
  readonly type = GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the load action although the fields match: the load action reaches reducers
 * through the union below, this one does not.
 */
export class GetVeranstaltungBenutzerListeAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The user list arrives as unknown, so the compiler checks nothing about its shape; the reducer
 * has to establish that itself.
 */
export class GetVeranstaltungBenutzerListeAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungBenutzerListeAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_FEHLER;

  /**
   * The error takes the slot that the result has in the success action, followed by the same event
   * id, so both outcomes can be matched to their request in the same way.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Describes a request that was not carried out, which differs from a failed one: there is no
 * RequestError and no event id to read.
 */
export class GetVeranstaltungBenutzerListeAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_LISTE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungBenutzerListeAdminActions =
  | GetVeranstaltungBenutzerListeAdminAction
  | GetVeranstaltungBenutzerListeAdminErfolgreichAction
  | GetVeranstaltungBenutzerListeAdminFehlerAction;
