// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Type strings and actions for a query addressed by two ids. The ids travel from the trigger into
 * the service call and again into the success or failure action, so a reducer can file the outcome
 * under the right pair.
 */
export const GET_ABTEILUNG_EINGANG = '[IncidentsModul] GetAbteilungEingang laden';
export const GET_ABTEILUNG_EINGANG_AUSFUEHREN = '[IncidentsModul] GetAbteilungEingang ausführen';
export const GET_ABTEILUNG_EINGANG_ERFOLGREICH = '[IncidentsModul] GetAbteilungEingang laden erfolgreich';
export const GET_ABTEILUNG_EINGANG_FEHLER = '[IncidentsModul] GetAbteilungEingang Ladefehler';
export const GET_ABTEILUNG_EINGANG_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetAbteilungEingang nicht ausgeführt (evtl. Offline)';

/**
 * Both ids are required strings and next to each other, so swapping them still compiles; keep the
 * order funktionsbereich_id, then veranstaltung_id.
 */
export class GetAbteilungEingangAction {
  readonly type = GET_ABTEILUNG_EINGANG;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Mirrors the trigger's fields but is neither what the effect listens for nor a member of the
 * reducer union.
 */
export class GetAbteilungEingangAusfuehrenAction {
  readonly type = GET_ABTEILUNG_EINGANG_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is unknown and needs narrowing; the ids say what it was loaded for.
 */
export class GetAbteilungEingangErfolgreichAction {
  readonly type = GET_ABTEILUNG_EINGANG_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the ids so that an error can be assigned to one pair, not to the whole query.
 */
export class GetAbteilungEingangFehlerAction {
  readonly type = GET_ABTEILUNG_EINGANG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no id fields, so just optPayload can link it to a request.
 */
export class GetAbteilungEingangNichtAusgefuehrtAction {
  readonly type = GET_ABTEILUNG_EINGANG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAbteilungEingangActions =
  GetAbteilungEingangAction | GetAbteilungEingangErfolgreichAction | GetAbteilungEingangFehlerAction;
