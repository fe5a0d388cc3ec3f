// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for fetching an incident image at a requested width and height. The load
 * action, the Ausfuehren step and both outcomes carry the same four request values. The
 * Erfolgreich action has no payload, so the image itself does not pass through the store in it.
 */
export const GET_INCIDENT_BILD_SCALED = '[IncidentsModul] GetIncidentBildScaled laden';
export const GET_INCIDENT_BILD_SCALED_AUSFUEHREN = '[IncidentsModul] GetIncidentBildScaled ausführen';
export const GET_INCIDENT_BILD_SCALED_ERFOLGREICH = '[IncidentsModul] GetIncidentBildScaled laden erfolgreich';
export const GET_INCIDENT_BILD_SCALED_FEHLER = '[IncidentsModul] GetIncidentBildScaled Ladefehler';
export const GET_INCIDENT_BILD_SCALED_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentBildScaled nicht ausgeführt (evtl. Offline)';

export class GetIncidentBildScaledAction {
  readonly type = GET_INCIDENT_BILD_SCALED;

  /**
   * bild_id, width and height may be omitted, but optPayload comes after them. Passing it without
   * a size means filling the gaps, as in ('a', 'b', null, null, ctx); with ('a', 'b', ctx) the
   * context would land in width.
   */
  constructor(
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentBildScaledAusfuehrenAction {
  readonly type = GET_INCIDENT_BILD_SCALED_AUSFUEHREN;

  constructor(
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Signals completion and says which image and size it concerns; a reducer finds no image data
 * here.
 */
export class GetIncidentBildScaledErfolgreichAction {
  readonly type = GET_INCIDENT_BILD_SCALED_ERFOLGREICH;

  constructor(
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentBildScaledFehlerAction {
  readonly type = GET_INCIDENT_BILD_SCALED_FEHLER;

  /**
   * payload comes first here, so the request values sit one place later than in the Erfolgreich
   * action: incident_id is the second argument, not the first.
   */
  constructor(
    readonly payload: RequestError,
    readonly incident_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentBildScaledNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_BILD_SCALED_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentBildScaledActions =
  GetIncidentBildScaledAction | GetIncidentBildScaledErfolgreichAction | GetIncidentBildScaledFehlerAction;
