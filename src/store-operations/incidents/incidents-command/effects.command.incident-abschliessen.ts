// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_ABSCHLIESSEN,
  type PostIncidentAbschliessenAction,
  PostIncidentAbschliessenErfolgreichAction,
  PostIncidentAbschliessenFehlerAction,
} from './actions.command.incident-abschliessen';

/**
 * Sends the command that closes an incident and reports back through the store. Request and
 * optional payload are taken from the trigger once and shared by the three callbacks.
 */
@Injectable()
export class IncidentsIncidentAbschliessenEffects {
  /**
   * With `createEffect`'s default settings the emitted actions are dispatched, so success and
   * failure reach the reducers without further code.
   */
  readonly IncidentAbschliessen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_ABSCHLIESSEN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentAbschliessenAction) => ({
        request: (service) => service.postIncidentAbschliessen(incidentRequest),
        success: (payload) => new PostIncidentAbschliessenErfolgreichAction(payload, incidentRequest, optPayload),
        failure: (error) => new PostIncidentAbschliessenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
