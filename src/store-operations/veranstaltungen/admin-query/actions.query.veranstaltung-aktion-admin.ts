// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The five strings share one prefix and differ only in their ending. "laden" is also the start of
 * "laden erfolgreich", so types must be compared whole, not by prefix.
 */
export const GET_VERANSTALTUNG_AKTION_ADMIN = '[VeranstaltungenModul] GetVeranstaltungAktionAdmin laden';
export const GET_VERANSTALTUNG_AKTION_ADMIN_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungAktionAdmin ausführen';
export const GET_VERANSTALTUNG_AKTION_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungAktionAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_AKTION_ADMIN_FEHLER = '[VeranstaltungenModul] GetVeranstaltungAktionAdmin Ladefehler';
export const GET_VERANSTALTUNG_AKTION_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungAktionAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungAktionAdminAction {
  /**
   * Being readonly keeps the literal type of the constant; a mutable field would widen to string,
   * and a switch over the union below could no longer narrow to one class.
   */
  readonly type = GET_VERANSTALTUNG_AKTION_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly aktionId: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the load action and differs only in its type. It is left out of the
 * union below, so a reducer typed with that union does not handle it.
 */
export class GetVeranstaltungAktionAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_AKTION_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly aktionId: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungAktionAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_AKTION_ADMIN_ERFOLGREICH;

  /**
   * The result comes first and both ids move back one place. The ids are plain strings, so the
   * compiler does not notice if they are swapped.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly aktionId: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungAktionAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_AKTION_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly aktionId: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no ids; whoever handles it can tell which request was skipped only if optPayload says
 * so.
 */
export class GetVeranstaltungAktionAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_AKTION_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungAktionAdminActions =
  | GetVeranstaltungAktionAdminAction
  | GetVeranstaltungAktionAdminErfolgreichAction
  | GetVeranstaltungAktionAdminFehlerAction;
