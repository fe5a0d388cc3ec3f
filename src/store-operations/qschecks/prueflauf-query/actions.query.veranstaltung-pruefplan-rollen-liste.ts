// Generated from api/qschecks.yaml by "npm run generate".

import type { VeranstaltungPruefplanRollenListe } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Groups the actions for loading the VeranstaltungPruefplanRollenListe of one veranstaltung_id. A
 * load action names the id, and the success or error action returns it together with the list or
 * the RequestError. The execute and not-executed actions have their own types and are missing from
 * the reducer union, so a reducer typed with it does not handle them.
 */
export const GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE = '[QschecksModul] GetVeranstaltungPruefplanRollenListe laden';
export const GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_AUSFUEHREN =
  '[QschecksModul] GetVeranstaltungPruefplanRollenListe ausführen';
export const GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_ERFOLGREICH =
  '[QschecksModul] GetVeranstaltungPruefplanRollenListe laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_FEHLER =
  '[QschecksModul] GetVeranstaltungPruefplanRollenListe Ladefehler';
export const GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetVeranstaltungPruefplanRollenListe nicht ausgeführt (evtl. Offline)';

/**
 * Unlike the status and detail loads, this one takes a bare id instead of a request object.
 */
export class GetVeranstaltungPruefplanRollenListeAction {
  readonly type = GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefplanRollenListeAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefplanRollenListeErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_ERFOLGREICH;

  /**
   * The list comes first and the id second; keeping the id lets lists of several events be stored
   * side by side.
   */
  constructor(
    readonly payload: VeranstaltungPruefplanRollenListe,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefplanRollenListeFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_FEHLER;

  /**
   * The error and the id have different types, so swapping these two arguments is caught by the
   * compiler.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefplanRollenListeNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFPLAN_ROLLEN_LISTE_NICHT_AUSGEFUEHRT;

  /**
   * The default of null makes new GetVeranstaltungPruefplanRollenListeNichtAusgefuehrtAction()
   * valid without arguments.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPruefplanRollenListeActions =
  | GetVeranstaltungPruefplanRollenListeAction
  | GetVeranstaltungPruefplanRollenListeErfolgreichAction
  | GetVeranstaltungPruefplanRollenListeFehlerAction;
