// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_AKTUALISIEREN,
  type PostIncidentAktualisierenAction,
  PostIncidentAktualisierenErfolgreichAction,
  PostIncidentAktualisierenFehlerAction,
} from './actions.command.incident-aktualisieren';

/**
 * Passes an incident update from the store to the command service and translates the result into
 * an action. Reducers see the outcome just through that action, since nothing here touches the
 * state.
 */
@Injectable()
export class IncidentsIncidentAktualisierenEffects {
  readonly IncidentAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_AKTUALISIEREN,
      IncidentsCommandService,
      ({ incidentAktualisierenRequest, optPayload }: PostIncidentAktualisierenAction) => ({
        request: (service) => service.postIncidentAktualisieren(incidentAktualisierenRequest),
        success: (payload) =>
          new PostIncidentAktualisierenErfolgreichAction(payload, incidentAktualisierenRequest, optPayload),
        // Turning the error into an action lets the store handle it as data, with the rejected
        // request still attached.
        failure: (error) => new PostIncidentAktualisierenFehlerAction(error, incidentAktualisierenRequest, optPayload),
      }),
    ),
  );
}
