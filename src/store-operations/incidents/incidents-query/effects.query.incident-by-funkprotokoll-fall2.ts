// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2,
  type GetIncidentByFunkprotokollFall2Action,
  GetIncidentByFunkprotokollFall2ErfolgreichAction,
  GetIncidentByFunkprotokollFall2FehlerAction,
} from './actions.query.incident-by-funkprotokoll-fall2';

/**
 * Looks up an incident by fall_id alone when GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2 is dispatched,
 * and answers with the result or the error, plus the same fall_id.
 */
@Injectable()
export class IncidentsIncidentByFunkprotokollFall2Effects {
  /**
   * The class is injectable without providedIn, so this effect starts listening once the class is
   * registered with NgRx effects, not by being imported.
   */
  readonly IncidentByFunkprotokollFall2$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2,
      IncidentsQueryService,
      ({ fall_id, optPayload }: GetIncidentByFunkprotokollFall2Action) => ({
        request: (service) => service.getIncidentByFunkprotokollFall2(fall_id),
        success: (payload) => new GetIncidentByFunkprotokollFall2ErfolgreichAction(payload, fall_id, optPayload),
        failure: (error) => new GetIncidentByFunkprotokollFall2FehlerAction(error, fall_id, optPayload),
      }),
    ),
  );
}
