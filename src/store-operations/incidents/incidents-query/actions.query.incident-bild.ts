// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for fetching an incident image without size values. As the Erfolgreich
 * action holds just the request values and optPayload, it announces that the load finished but
 * does not deliver the image.
 */
export const GET_INCIDENT_BILD = '[IncidentsModul] GetIncidentBild laden';
export const GET_INCIDENT_BILD_AUSFUEHREN = '[IncidentsModul] GetIncidentBild ausführen';
export const GET_INCIDENT_BILD_ERFOLGREICH = '[IncidentsModul] GetIncidentBild laden erfolgreich';
export const GET_INCIDENT_BILD_FEHLER = '[IncidentsModul] GetIncidentBild Ladefehler';
export const GET_INCIDENT_BILD_NICHT_AUSGEFUEHRT = '[IncidentsModul] GetIncidentBild nicht ausgeführt (evtl. Offline)';

export class GetIncidentBildAction {
  readonly type = GET_INCIDENT_BILD;

  /**
   * An omitted bild_id stays undefined, whereas an omitted optPayload becomes null. To pass
   * optPayload without a bild_id, write ('a', null, ctx).
   */
  constructor(
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentBildAusfuehrenAction {
  readonly type = GET_INCIDENT_BILD_AUSFUEHREN;

  constructor(
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the load action in type alone, so a reducer must go by type and not by which fields
 * are present.
 */
export class GetIncidentBildErfolgreichAction {
  readonly type = GET_INCIDENT_BILD_ERFOLGREICH;

  constructor(
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The sole member of the reducer union with a payload, which has to be narrowed by type before it
 * can be read.
 */
export class GetIncidentBildFehlerAction {
  readonly type = GET_INCIDENT_BILD_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentBildNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_BILD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentBildActions =
  GetIncidentBildAction | GetIncidentBildErfolgreichAction | GetIncidentBildFehlerAction;
