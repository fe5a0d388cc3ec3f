// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for loading all Veranstaltungen, again without parameters. It differs
 * from the query for the current ones in its result, which is declared unknown instead of an array
 * of Veranstaltung. Start, success and failure form the union that reducers work with.
 */
export const GET_VERANSTALTUNGEN_ALLE = '[VeranstaltungenModul] GetVeranstaltungenAlle laden';
export const GET_VERANSTALTUNGEN_ALLE_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungenAlle ausführen';
export const GET_VERANSTALTUNGEN_ALLE_ERFOLGREICH = '[VeranstaltungenModul] GetVeranstaltungenAlle laden erfolgreich';
export const GET_VERANSTALTUNGEN_ALLE_FEHLER = '[VeranstaltungenModul] GetVeranstaltungenAlle Ladefehler';
export const GET_VERANSTALTUNGEN_ALLE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenAlle nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenAlleAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenAlleAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Code that wants to loop over the payload must first show the compiler that it is an array, for
 * instance with Array.isArray.
 */
export class GetVeranstaltungenAlleErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenAlleFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same shape as the start action except for type, and carries no error object that could
 * explain why nothing ran.
 */
export class GetVeranstaltungenAlleNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_ALLE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenAlleActions =
  GetVeranstaltungenAlleAction | GetVeranstaltungenAlleErfolgreichAction | GetVeranstaltungenAlleFehlerAction;
