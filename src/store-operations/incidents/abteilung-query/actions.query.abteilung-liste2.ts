// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsListResponse } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Type strings and actions for the list query that accepts several veranstaltung_id values or
 * none. Its result is typed as IncidentsListResponse, while the payload of GetAbteilungListe is
 * unknown, so reducers for the two cannot be exchanged freely.
 */
export const GET_ABTEILUNG_LISTE2 = '[IncidentsModul] GetAbteilungListe2 laden';
export const GET_ABTEILUNG_LISTE2_AUSFUEHREN = '[IncidentsModul] GetAbteilungListe2 ausführen';
export const GET_ABTEILUNG_LISTE2_ERFOLGREICH = '[IncidentsModul] GetAbteilungListe2 laden erfolgreich';
export const GET_ABTEILUNG_LISTE2_FEHLER = '[IncidentsModul] GetAbteilungListe2 Ladefehler';
export const GET_ABTEILUNG_LISTE2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetAbteilungListe2 nicht ausgeführt (evtl. Offline)';

/**
 * veranstaltung_id may be an array, null or left out, and the effect hands it on as given. An
 * empty array is a further case, not replaced by null here.
 */
export class GetAbteilungListe2Action {
  readonly type = GET_ABTEILUNG_LISTE2;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds the same data as the trigger, yet a reducer typed with the union below does not expect it.
 */
export class GetAbteilungListe2AusfuehrenAction {
  readonly type = GET_ABTEILUNG_LISTE2_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is a response object rather than a bare array, unlike the success action of
 * GetAbteilungEingang2.
 */
export class GetAbteilungListe2ErfolgreichAction {
  readonly type = GET_ABTEILUNG_LISTE2_ERFOLGREICH;

  constructor(
    readonly payload: IncidentsListResponse,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lets a listener repeat the query, as both arguments and the context are kept.
 */
export class GetAbteilungListe2FehlerAction {
  readonly type = GET_ABTEILUNG_LISTE2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Ends up with optPayload null when created without arguments, leaving nothing to identify the
 * request by.
 */
export class GetAbteilungListe2NichtAusgefuehrtAction {
  readonly type = GET_ABTEILUNG_LISTE2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAbteilungListe2Actions =
  GetAbteilungListe2Action | GetAbteilungListe2ErfolgreichAction | GetAbteilungListe2FehlerAction;
