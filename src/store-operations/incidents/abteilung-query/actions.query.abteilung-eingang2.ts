// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentKopf } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Type strings and actions for the query whose veranstaltung_id is an optional array, where
 * GetAbteilungEingang takes one required string. The differing strings keep the two operations
 * apart in the store, since reducers and effects go by type.
 */
export const GET_ABTEILUNG_EINGANG2 = '[IncidentsModul] GetAbteilungEingang2 laden';
export const GET_ABTEILUNG_EINGANG2_AUSFUEHREN = '[IncidentsModul] GetAbteilungEingang2 ausführen';
export const GET_ABTEILUNG_EINGANG2_ERFOLGREICH = '[IncidentsModul] GetAbteilungEingang2 laden erfolgreich';
export const GET_ABTEILUNG_EINGANG2_FEHLER = '[IncidentsModul] GetAbteilungEingang2 Ladefehler';
export const GET_ABTEILUNG_EINGANG2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetAbteilungEingang2 nicht ausgeführt (evtl. Offline)';

/**
 * To pass optPayload without any veranstaltung_id, fill the middle position: new
 * GetAbteilungEingang2Action('a', undefined, context). Otherwise the context would land in the
 * wrong parameter.
 */
export class GetAbteilungEingang2Action {
  readonly type = GET_ABTEILUNG_EINGANG2;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Excluded from the reducer union below, although it carries the same fields as the trigger.
 */
export class GetAbteilungEingang2AusfuehrenAction {
  readonly type = GET_ABTEILUNG_EINGANG2_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * An omitted veranstaltung_id remains undefined and a null remains null, so code that compares
 * requests must treat both as possible.
 */
export class GetAbteilungEingang2ErfolgreichAction {
  readonly type = GET_ABTEILUNG_EINGANG2_ERFOLGREICH;

  constructor(
    readonly payload: IncidentKopf[],
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the filter exactly as the trigger had it, next to the error.
 */
export class GetAbteilungEingang2FehlerAction {
  readonly type = GET_ABTEILUNG_EINGANG2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops the ids and the filter; what the caller wants back must be in optPayload.
 */
export class GetAbteilungEingang2NichtAusgefuehrtAction {
  readonly type = GET_ABTEILUNG_EINGANG2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAbteilungEingang2Actions =
  GetAbteilungEingang2Action | GetAbteilungEingang2ErfolgreichAction | GetAbteilungEingang2FehlerAction;
