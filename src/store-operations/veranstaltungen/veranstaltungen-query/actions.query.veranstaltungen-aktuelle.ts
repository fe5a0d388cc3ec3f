// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Veranstaltung } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for loading the list of current Veranstaltungen. The query takes no
 * parameters, so none of the actions has an id, and two runs of it look alike unless the sender
 * marks them through optPayload. Success delivers an array of Veranstaltung, failure a
 * RequestError, and both join the start action in the reducer union.
 */
export const GET_VERANSTALTUNGEN_AKTUELLE = '[VeranstaltungenModul] GetVeranstaltungenAktuelle laden';
export const GET_VERANSTALTUNGEN_AKTUELLE_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungenAktuelle ausführen';
export const GET_VERANSTALTUNGEN_AKTUELLE_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenAktuelle laden erfolgreich';
export const GET_VERANSTALTUNGEN_AKTUELLE_FEHLER = '[VeranstaltungenModul] GetVeranstaltungenAktuelle Ladefehler';
export const GET_VERANSTALTUNGEN_AKTUELLE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenAktuelle nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenAktuelleAction {
  readonly type = GET_VERANSTALTUNGEN_AKTUELLE;

  /**
   * optPayload is the first argument here, so an id passed by habit from the per-Veranstaltung
   * actions would compile and end up as optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenAktuelleAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_AKTUELLE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The list comes without any key, so a reducer can treat it as one result for the whole query.
 */
export class GetVeranstaltungenAktuelleErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_AKTUELLE_ERFOLGREICH;

  constructor(
    readonly payload: Veranstaltung[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenAktuelleFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_AKTUELLE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenAktuelleNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_AKTUELLE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenAktuelleActions =
  | GetVeranstaltungenAktuelleAction
  | GetVeranstaltungenAktuelleErfolgreichAction
  | GetVeranstaltungenAktuelleFehlerAction;
