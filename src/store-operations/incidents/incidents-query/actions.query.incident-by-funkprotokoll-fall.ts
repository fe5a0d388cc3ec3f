// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for looking up an incident by veranstaltung_id and fall_id together. Both
 * ids travel through the load action, the Ausfuehren step and the outcomes, so a result is tied to
 * the pair and not to one id. The union for reducers takes in the load action and the two
 * outcomes.
 */
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL = '[IncidentsModul] GetIncidentByFunkprotokollFall laden';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_AUSFUEHREN =
  '[IncidentsModul] GetIncidentByFunkprotokollFall ausführen';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_ERFOLGREICH =
  '[IncidentsModul] GetIncidentByFunkprotokollFall laden erfolgreich';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_FEHLER = '[IncidentsModul] GetIncidentByFunkprotokollFall Ladefehler';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentByFunkprotokollFall nicht ausgeführt (evtl. Offline)';

export class GetIncidentByFunkprotokollFallAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL;

  /**
   * Both ids are plain strings, so swapping them compiles without complaint; veranstaltung_id
   * comes before fall_id in all the constructors that take them.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentByFunkprotokollFallAusfuehrenAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentByFunkprotokollFallErfolgreichAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the success payload, this one has a concrete type and can be read once type has been
 * narrowed.
 */
export class GetIncidentByFunkprotokollFallFehlerAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither id is kept, so the skipped lookup can be recognised just by what the dispatcher put in
 * optPayload.
 */
export class GetIncidentByFunkprotokollFallNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentByFunkprotokollFallActions =
  | GetIncidentByFunkprotokollFallAction
  | GetIncidentByFunkprotokollFallErfolgreichAction
  | GetIncidentByFunkprotokollFallFehlerAction;
