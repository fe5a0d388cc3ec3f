// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN =
  '[VeranstaltungenModul] PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen laden';
export const POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen ausführen';
export const POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen laden erfolgreich';
export const POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen Ladefehler';
export const POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzen nicht ausgeführt (evtl. Offline)';

export class PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenAction {
  readonly type = POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN;

  constructor(
    readonly veranstaltungBenutzerverwaltungRolleBerechtigungenRequest: VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungBenutzerverwaltungRolleBerechtigungenRequest: VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenErfolgreichAction {
  readonly type = POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungBenutzerverwaltungRolleBerechtigungenRequest: VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenFehlerAction {
  readonly type = POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungBenutzerverwaltungRolleBerechtigungenRequest: VeranstaltungBenutzerverwaltungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNGEN_BENUTZERVERWALTUNG_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenActions =
  | PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenAction
  | PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenErfolgreichAction
  | PostVeranstaltungenBenutzerverwaltungRolleBerechtigungenSetzenFehlerAction;
