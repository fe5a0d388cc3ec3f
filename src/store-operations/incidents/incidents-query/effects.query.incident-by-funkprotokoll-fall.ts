// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_BY_FUNKPROTOKOLL_FALL,
  type GetIncidentByFunkprotokollFallAction,
  GetIncidentByFunkprotokollFallErfolgreichAction,
  GetIncidentByFunkprotokollFallFehlerAction,
} from './actions.query.incident-by-funkprotokoll-fall';

/**
 * Looks up the incident for a fall_id within a veranstaltung_id when
 * GET_INCIDENT_BY_FUNKPROTOKOLL_FALL is dispatched, and answers with the result or the error.
 */
@Injectable()
export class IncidentsIncidentByFunkprotokollFallEffects {
  readonly IncidentByFunkprotokollFall$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_BY_FUNKPROTOKOLL_FALL,
      IncidentsQueryService,
      ({ veranstaltung_id, fall_id, optPayload }: GetIncidentByFunkprotokollFallAction) => ({
        // The order is veranstaltung_id, then fall_id, here and in both answers. Keep it the same
        // in the three places, or the answer would name a different case than the one requested.
        request: (service) => service.getIncidentByFunkprotokollFall(veranstaltung_id, fall_id),
        success: (payload) =>
          new GetIncidentByFunkprotokollFallErfolgreichAction(payload, veranstaltung_id, fall_id, optPayload),
        failure: (error) =>
          new GetIncidentByFunkprotokollFallFehlerAction(error, veranstaltung_id, fall_id, optPayload),
      }),
    ),
  );
}
