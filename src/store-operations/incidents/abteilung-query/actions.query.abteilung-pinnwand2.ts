// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Type strings and actions for the Pinnwand query with an optional list of veranstaltung_id
 * values. They differ from those of GetAbteilungPinnwand by the 2 in the text, and that difference
 * alone keeps one query's effect from reacting to the other's trigger.
 */
export const GET_ABTEILUNG_PINNWAND2 = '[IncidentsModul] GetAbteilungPinnwand2 laden';
export const GET_ABTEILUNG_PINNWAND2_AUSFUEHREN = '[IncidentsModul] GetAbteilungPinnwand2 ausführen';
export const GET_ABTEILUNG_PINNWAND2_ERFOLGREICH = '[IncidentsModul] GetAbteilungPinnwand2 laden erfolgreich';
export const GET_ABTEILUNG_PINNWAND2_FEHLER = '[IncidentsModul] GetAbteilungPinnwand2 Ladefehler';
export const GET_ABTEILUNG_PINNWAND2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetAbteilungPinnwand2 nicht ausgeführt (evtl. Offline)';

/**
 * The array is stored by reference, so a caller that changes it after dispatch also changes this
 * action.
 */
export class GetAbteilungPinnwand2Action {
  readonly type = GET_ABTEILUNG_PINNWAND2;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the trigger's arguments in the same order, but the effect ignores this type.
 */
export class GetAbteilungPinnwand2AusfuehrenAction {
  readonly type = GET_ABTEILUNG_PINNWAND2_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Although the filter is typed here, payload is unknown, so its form must be checked before use.
 */
export class GetAbteilungPinnwand2ErfolgreichAction {
  readonly type = GET_ABTEILUNG_PINNWAND2_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Both undefined and null can appear as the filter, depending on how the trigger was created.
 */
export class GetAbteilungPinnwand2FehlerAction {
  readonly type = GET_ABTEILUNG_PINNWAND2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A single argument is optPayload here, whereas in the other classes of this query it comes last.
 */
export class GetAbteilungPinnwand2NichtAusgefuehrtAction {
  readonly type = GET_ABTEILUNG_PINNWAND2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAbteilungPinnwand2Actions =
  GetAbteilungPinnwand2Action | GetAbteilungPinnwand2ErfolgreichAction | GetAbteilungPinnwand2FehlerAction;
