// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_DELEGATION_NOTIFICATION,
  type GetIncidentDelegationNotificationAction,
  GetIncidentDelegationNotificationErfolgreichAction,
  GetIncidentDelegationNotificationFehlerAction,
} from './actions.query.incident-delegation-notification';

/**
 * Loads the Delegation notification when its load action is dispatched and reports the result as a
 * success or error action, both of which keep the trigger's optPayload.
 */
@Injectable()
export class IncidentsIncidentDelegationNotificationEffects {
  /**
   * createEffect runs its factory at once, while Angular constructs the class, so storeOperation
   * is called inside the injection context.
   */
  readonly IncidentDelegationNotification$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_DELEGATION_NOTIFICATION,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentDelegationNotificationAction) => ({
        request: (service) => service.getIncidentDelegationNotification(),
        success: (payload) => new GetIncidentDelegationNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentDelegationNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
