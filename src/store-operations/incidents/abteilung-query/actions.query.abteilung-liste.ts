// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Distinguishes the stages of the list query. A load action with two ids leads to either a success
 * or a failure action with the same ids, so the outcome can be understood without looking up the
 * trigger.
 */
export const GET_ABTEILUNG_LISTE = '[IncidentsModul] GetAbteilungListe laden';
export const GET_ABTEILUNG_LISTE_AUSFUEHREN = '[IncidentsModul] GetAbteilungListe ausführen';
export const GET_ABTEILUNG_LISTE_ERFOLGREICH = '[IncidentsModul] GetAbteilungListe laden erfolgreich';
export const GET_ABTEILUNG_LISTE_FEHLER = '[IncidentsModul] GetAbteilungListe Ladefehler';
export const GET_ABTEILUNG_LISTE_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetAbteilungListe nicht ausgeführt (evtl. Offline)';

/**
 * Dispatching this starts the request. Neither id has a default, so both must be known beforehand.
 */
export class GetAbteilungListeAction {
  readonly type = GET_ABTEILUNG_LISTE;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A separate type from the trigger, so dispatching it does not start the effect for this query.
 */
export class GetAbteilungListeAusfuehrenAction {
  readonly type = GET_ABTEILUNG_LISTE_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload precedes the ids, shifting them one position compared with the trigger. Its unknown type
 * forces readers to check its form.
 */
export class GetAbteilungListeErfolgreichAction {
  readonly type = GET_ABTEILUNG_LISTE_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * When several lists are being loaded, the ids show which one failed.
 */
export class GetAbteilungListeFehlerAction {
  readonly type = GET_ABTEILUNG_LISTE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Means neither success nor failure; the text of its type gives being offline as a possible cause.
 */
export class GetAbteilungListeNichtAusgefuehrtAction {
  readonly type = GET_ABTEILUNG_LISTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAbteilungListeActions =
  GetAbteilungListeAction | GetAbteilungListeErfolgreichAction | GetAbteilungListeFehlerAction;
