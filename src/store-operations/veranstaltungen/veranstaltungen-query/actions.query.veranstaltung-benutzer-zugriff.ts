// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungenBenutzerZugriff } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages of a query that takes no parameters: the load action, a separate execute
 * action, and the outcomes success, failure and not executed. The response or the error travels as
 * payload, while optPayload is an extra value the sender may attach. The union at the end lists
 * what reducers handle and leaves out the execute and not-executed actions.
 */
export const GET_VERANSTALTUNG_BENUTZER_ZUGRIFF = '[VeranstaltungenModul] GetVeranstaltungBenutzerZugriff laden';
export const GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerZugriff ausführen';
export const GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerZugriff laden erfolgreich';
export const GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerZugriff Ladefehler';
export const GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungBenutzerZugriff nicht ausgeführt (evtl. Offline)';

/**
 * With no ids to pass, the first argument is already optPayload; leaving it out gives null.
 */
export class GetVeranstaltungBenutzerZugriffAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_ZUGRIFF;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungBenutzerZugriffAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The result comes first and is required, so optPayload moves to the second position here.
 */
export class GetVeranstaltungBenutzerZugriffErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungenBenutzerZugriff,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungBenutzerZugriffFehlerAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries neither a result nor a RequestError, so a listener must tell it from a failure by its
 * type.
 */
export class GetVeranstaltungBenutzerZugriffNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungBenutzerZugriffActions =
  | GetVeranstaltungBenutzerZugriffAction
  | GetVeranstaltungBenutzerZugriffErfolgreichAction
  | GetVeranstaltungBenutzerZugriffFehlerAction;
