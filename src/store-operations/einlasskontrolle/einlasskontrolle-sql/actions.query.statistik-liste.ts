// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { StatistikEntity } from 'clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';

/**
 * Reducer cases and the effect should use the constant and not a typed-out string, because a
 * misspelt literal would simply match nothing at run time.
 */
export const GET_STATISTIK_LISTE = '[EinlasskontrolleModul] GetStatistikListe laden';
export const GET_STATISTIK_LISTE_AUSFUEHREN = '[EinlasskontrolleModul] GetStatistikListe ausführen';
export const GET_STATISTIK_LISTE_ERFOLGREICH = '[EinlasskontrolleModul] GetStatistikListe laden erfolgreich';
export const GET_STATISTIK_LISTE_FEHLER = '[EinlasskontrolleModul] GetStatistikListe Ladefehler';
export const GET_STATISTIK_LISTE_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetStatistikListe nicht ausgeführt (evtl. Offline)';

/**
 * Asks for the full list without filter or paging values. optPayload does not reach the service;
 * it returns on the result action for the sender's use.
 */
export class GetStatistikListeAction {
  readonly type = GET_STATISTIK_LISTE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetStatistikListeAusfuehrenAction {
  readonly type = GET_STATISTIK_LISTE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * payload is an array, so an empty result is a success with length 0 and not a failure. The array
 * is stored by reference; a reducer should build a new one instead of sorting it in place.
 */
export class GetStatistikListeErfolgreichAction {
  readonly type = GET_STATISTIK_LISTE_ERFOLGREICH;

  constructor(
    readonly payload: StatistikEntity[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetStatistikListeFehlerAction {
  readonly type = GET_STATISTIK_LISTE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetStatistikListeNichtAusgefuehrtAction {
  readonly type = GET_STATISTIK_LISTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetStatistikListeActions =
  GetStatistikListeAction | GetStatistikListeErfolgreichAction | GetStatistikListeFehlerAction;
