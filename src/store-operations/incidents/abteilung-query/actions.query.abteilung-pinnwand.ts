// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Type strings and actions for the Pinnwand query with two required ids. Load, success and failure
 * form the union at the end; the remaining two types are for listeners outside such a reducer.
 */
export const GET_ABTEILUNG_PINNWAND = '[IncidentsModul] GetAbteilungPinnwand laden';
export const GET_ABTEILUNG_PINNWAND_AUSFUEHREN = '[IncidentsModul] GetAbteilungPinnwand ausführen';
export const GET_ABTEILUNG_PINNWAND_ERFOLGREICH = '[IncidentsModul] GetAbteilungPinnwand laden erfolgreich';
export const GET_ABTEILUNG_PINNWAND_FEHLER = '[IncidentsModul] GetAbteilungPinnwand Ladefehler';
export const GET_ABTEILUNG_PINNWAND_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetAbteilungPinnwand nicht ausgeführt (evtl. Offline)';

/**
 * The ids select what is loaded, while optPayload has no influence on the request and is returned
 * with the outcome.
 */
export class GetAbteilungPinnwandAction {
  readonly type = GET_ABTEILUNG_PINNWAND;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has its own type so that it can be observed without triggering the effect a second time.
 */
export class GetAbteilungPinnwandAusfuehrenAction {
  readonly type = GET_ABTEILUNG_PINNWAND_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer should use the ids stored here rather than a current selection, which may have changed
 * while the request was running.
 */
export class GetAbteilungPinnwandErfolgreichAction {
  readonly type = GET_ABTEILUNG_PINNWAND_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error sits in payload, the same field that holds data on success, so check type before
 * reading it.
 */
export class GetAbteilungPinnwandFehlerAction {
  readonly type = GET_ABTEILUNG_PINNWAND_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Gives no ids; a listener that shows the affected entry depends on optPayload.
 */
export class GetAbteilungPinnwandNichtAusgefuehrtAction {
  readonly type = GET_ABTEILUNG_PINNWAND_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAbteilungPinnwandActions =
  GetAbteilungPinnwandAction | GetAbteilungPinnwandErfolgreichAction | GetAbteilungPinnwandFehlerAction;
