// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_ZENTRALE_NOTIFICATION,
  type GetIncidentZentraleNotificationAction,
  GetIncidentZentraleNotificationErfolgreichAction,
  GetIncidentZentraleNotificationFehlerAction,
} from './actions.query.incident-zentrale-notification';

/**
 * Runs the Zentrale notification query for its load action and converts the response or the
 * RequestError into the action that reducers handle.
 */
@Injectable()
export class IncidentsIncidentZentraleNotificationEffects {
  readonly IncidentZentraleNotification$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_ZENTRALE_NOTIFICATION,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentZentraleNotificationAction) => ({
        // Passed as a function, so building this object sends nothing; the call happens when the
        // function is invoked with the service.
        request: (service) => service.getIncidentZentraleNotification(),
        success: (payload) => new GetIncidentZentraleNotificationErfolgreichAction(payload, optPayload),
        // Reporting the failure as an ordinary action lets a reducer store the error in the same
        // way as a result.
        failure: (error) => new GetIncidentZentraleNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
