// Generated from api/incidents.yaml by "npm run generate".

import type { ConstantTypeInfo } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the list of ConstantTypeInfo entries into the store. The query
 * takes no parameters, so two load actions differ only in their optPayload, which the matching
 * effect copies into the success or error action it creates. A reducer typed with the exported
 * union sees the start and both outcomes.
 */
export const GET_INCIDENTS_CONSTANTS = '[IncidentsModul] GetIncidentsConstants laden';
export const GET_INCIDENTS_CONSTANTS_AUSFUEHREN = '[IncidentsModul] GetIncidentsConstants ausführen';
export const GET_INCIDENTS_CONSTANTS_ERFOLGREICH = '[IncidentsModul] GetIncidentsConstants laden erfolgreich';
export const GET_INCIDENTS_CONSTANTS_FEHLER = '[IncidentsModul] GetIncidentsConstants Ladefehler';
export const GET_INCIDENTS_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsConstants nicht ausgeführt (evtl. Offline)';

export class GetIncidentsConstantsAction {
  readonly type = GET_INCIDENTS_CONSTANTS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsConstantsAusfuehrenAction {
  readonly type = GET_INCIDENTS_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsConstantsErfolgreichAction {
  readonly type = GET_INCIDENTS_CONSTANTS_ERFOLGREICH;

  /**
   * payload is an array, so a response without entries is still a success with length 0, not an
   * error.
   */
  constructor(
    readonly payload: ConstantTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsConstantsFehlerAction {
  readonly type = GET_INCIDENTS_CONSTANTS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A separate type from the error action: no RequestError exists when the request was not made.
 */
export class GetIncidentsConstantsNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsConstantsActions =
  GetIncidentsConstantsAction | GetIncidentsConstantsErfolgreichAction | GetIncidentsConstantsFehlerAction;
