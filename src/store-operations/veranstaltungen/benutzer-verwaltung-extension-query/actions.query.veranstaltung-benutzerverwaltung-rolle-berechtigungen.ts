// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { BvRolleBerechtigung } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerverwaltungRolleBerechtigungen laden';
export const GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerverwaltungRolleBerechtigungen ausführen';
export const GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerverwaltungRolleBerechtigungen laden erfolgreich';
export const GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerverwaltungRolleBerechtigungen Ladefehler';
export const GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerverwaltungRolleBerechtigungen nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungBenutzerverwaltungRolleBerechtigungenAction {
  readonly type = GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungBenutzerverwaltungRolleBerechtigungenAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungBenutzerverwaltungRolleBerechtigungenErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_ERFOLGREICH;

  constructor(
    readonly payload: BvRolleBerechtigung,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungBenutzerverwaltungRolleBerechtigungenFehlerAction {
  readonly type = GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungBenutzerverwaltungRolleBerechtigungenNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungBenutzerverwaltungRolleBerechtigungenActions =
  | GetVeranstaltungBenutzerverwaltungRolleBerechtigungenAction
  | GetVeranstaltungBenutzerverwaltungRolleBerechtigungenErfolgreichAction
  | GetVeranstaltungBenutzerverwaltungRolleBerechtigungenFehlerAction;
