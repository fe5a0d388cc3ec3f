// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_DELEGIEREN,
  type PostIncidentDelegierenAction,
  PostIncidentDelegierenErfolgreichAction,
  PostIncidentDelegierenFehlerAction,
} from './actions.command.incident-delegieren';

/**
 * Describes to storeOperation how a POST_INCIDENT_DELEGIEREN action becomes a
 * postIncidentDelegieren call and how its outcome becomes a new action. The request is repeated in
 * that outcome action, so a reducer can tell which delegation it answers.
 */
@Injectable()
export class IncidentsIncidentDelegierenEffects {
  /**
   * createEffect dispatches what the stream emits by default, but NgRx subscribes to it only once
   * this class is registered.
   */
  readonly IncidentDelegieren$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_DELEGIEREN,
      IncidentsCommandService,
      ({ incidentDelegationRequest, optPayload }: PostIncidentDelegierenAction) => ({
        request: (service) => service.postIncidentDelegieren(incidentDelegationRequest),
        success: (payload) =>
          new PostIncidentDelegierenErfolgreichAction(payload, incidentDelegationRequest, optPayload),
        failure: (error) => new PostIncidentDelegierenFehlerAction(error, incidentDelegationRequest, optPayload),
      }),
    ),
  );
}
