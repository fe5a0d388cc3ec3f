// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the Zentrale-Liste of a single Veranstaltung. The required
 * veranstaltung_id is part of the start and of both outcomes, which lets a reducer keep the state
 * of different Veranstaltungen apart. A separate action outside the union stands for a request
 * that was not executed, possibly for lack of a connection.
 */
export const GET_ZENTRALE_LISTE = '[IncidentsModul] GetZentraleListe laden';
export const GET_ZENTRALE_LISTE_AUSFUEHREN = '[IncidentsModul] GetZentraleListe ausführen';
export const GET_ZENTRALE_LISTE_ERFOLGREICH = '[IncidentsModul] GetZentraleListe laden erfolgreich';
export const GET_ZENTRALE_LISTE_FEHLER = '[IncidentsModul] GetZentraleListe Ladefehler';
export const GET_ZENTRALE_LISTE_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetZentraleListe nicht ausgeführt (evtl. Offline)';

export class GetZentraleListeAction {
  readonly type = GET_ZENTRALE_LISTE;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListeAusfuehrenAction {
  readonly type = GET_ZENTRALE_LISTE_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListeErfolgreichAction {
  readonly type = GET_ZENTRALE_LISTE_ERFOLGREICH;

  /**
   * payload is unknown, so the compiler demands a check or a cast before a reducer reads the list
   * from it.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListeFehlerAction {
  readonly type = GET_ZENTRALE_LISTE_FEHLER;

  /**
   * The id is required here too, so a failure can be recorded for the Veranstaltung concerned.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListeNichtAusgefuehrtAction {
  readonly type = GET_ZENTRALE_LISTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetZentraleListeActions =
  GetZentraleListeAction | GetZentraleListeErfolgreichAction | GetZentraleListeFehlerAction;
