// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_ABTEILUNG_NOTIFICATION,
  type GetIncidentAbteilungNotificationAction,
  GetIncidentAbteilungNotificationErfolgreichAction,
  GetIncidentAbteilungNotificationFehlerAction,
} from './actions.query.incident-abteilung-notification';

/**
 * Connects the load action for the Abteilung notification to the service call and turns the
 * outcome into a new store action. NgRx subscribes to the effect once this class is registered as
 * an effects class.
 */
@Injectable()
export class IncidentsIncidentAbteilungNotificationEffects {
  readonly IncidentAbteilungNotification$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_ABTEILUNG_NOTIFICATION,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentAbteilungNotificationAction) => ({
        request: (service) => service.getIncidentAbteilungNotification(),
        // optPayload comes from the triggering action through the closure, so overlapping requests
        // each keep their own value.
        success: (payload) => new GetIncidentAbteilungNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentAbteilungNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
