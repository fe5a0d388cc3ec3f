// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { EinlasskontrolleBenutzerZugriff } from 'clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';

/**
 * The value is what connects a dispatched object to its effect and reducer cases. The class below
 * and the effect both refer to the constant, so neither repeats the text.
 */
export const GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF = '[EinlasskontrolleModul] GetEinlasskontrolleBenutzerZugriff laden';
export const GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_AUSFUEHREN =
  '[EinlasskontrolleModul] GetEinlasskontrolleBenutzerZugriff ausführen';
export const GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_ERFOLGREICH =
  '[EinlasskontrolleModul] GetEinlasskontrolleBenutzerZugriff laden erfolgreich';
export const GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_FEHLER =
  '[EinlasskontrolleModul] GetEinlasskontrolleBenutzerZugriff Ladefehler';
export const GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetEinlasskontrolleBenutzerZugriff nicht ausgeführt (evtl. Offline)';

/**
 * Carries no user id or other request data; the service call made for it has no arguments either.
 * Whatever the sender needs to recognise its own load has to travel in optPayload.
 */
export class GetEinlasskontrolleBenutzerZugriffAction {
  readonly type = GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetEinlasskontrolleBenutzerZugriffAusfuehrenAction {
  readonly type = GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * payload has the client's type here, so reducers can read its fields without a cast. That is a
 * compile-time promise only: the constructor stores what it is given and checks nothing.
 */
export class GetEinlasskontrolleBenutzerZugriffErfolgreichAction {
  readonly type = GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_ERFOLGREICH;

  constructor(
    readonly payload: EinlasskontrolleBenutzerZugriff,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetEinlasskontrolleBenutzerZugriffFehlerAction {
  /**
   * The literal type tells the union members apart: after comparing type with this constant,
   * payload is RequestError, not EinlasskontrolleBenutzerZugriff.
   */
  readonly type = GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetEinlasskontrolleBenutzerZugriffNichtAusgefuehrtAction {
  readonly type = GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetEinlasskontrolleBenutzerZugriffActions =
  | GetEinlasskontrolleBenutzerZugriffAction
  | GetEinlasskontrolleBenutzerZugriffErfolgreichAction
  | GetEinlasskontrolleBenutzerZugriffFehlerAction;
