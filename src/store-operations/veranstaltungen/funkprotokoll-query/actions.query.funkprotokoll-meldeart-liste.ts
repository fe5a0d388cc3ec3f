// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Meldeart } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for loading the whole list of Meldeart entries. The request takes no
 * parameters, so the actions hold nothing but the result or error and the caller's optPayload.
 * With no id to compare, two overlapping loads can be told apart only by that optPayload.
 */
export const GET_FUNKPROTOKOLL_MELDEART_LISTE = '[VeranstaltungenModul] GetFunkprotokollMeldeartListe laden';
export const GET_FUNKPROTOKOLL_MELDEART_LISTE_AUSFUEHREN =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartListe ausführen';
export const GET_FUNKPROTOKOLL_MELDEART_LISTE_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartListe laden erfolgreich';
export const GET_FUNKPROTOKOLL_MELDEART_LISTE_FEHLER =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartListe Ladefehler';
export const GET_FUNKPROTOKOLL_MELDEART_LISTE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartListe nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollMeldeartListeAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_LISTE;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Has the same shape as the trigger and differs in its type string alone, so TypeScript relies on
 * that string to keep the two apart.
 */
export class GetFunkprotokollMeldeartListeAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_LISTE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollMeldeartListeErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_LISTE_ERFOLGREICH;

  /**
   * An array is required, so an entry-free result is passed as an empty array and not as null.
   */
  constructor(
    readonly payload: Meldeart[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollMeldeartListeFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_LISTE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Outside the reducer union below, so a loading flag set on the trigger is not cleared by this
 * message in a reducer typed with that union.
 */
export class GetFunkprotokollMeldeartListeNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_LISTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollMeldeartListeActions =
  | GetFunkprotokollMeldeartListeAction
  | GetFunkprotokollMeldeartListeErfolgreichAction
  | GetFunkprotokollMeldeartListeFehlerAction;
