// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN,
  type PostFunktionsbereichAbteilungSetzenAction,
  PostFunktionsbereichAbteilungSetzenErfolgreichAction,
  PostFunktionsbereichAbteilungSetzenFehlerAction,
} from './actions.command.funktionsbereich-abteilung-setzen';

/**
 * Connects the trigger for assigning a department to a Funktionsbereich with the HTTP client and
 * turns the outcome into a new action. The class has no `providedIn`, so it must be registered
 * with NgRx before the effect runs.
 */
@Injectable()
export class IncidentsFunktionsbereichAbteilungSetzenEffects {
  /**
   * `storeOperation` receives the trigger type, the service class and a function that maps one
   * action to its request and result handlers.
   */
  readonly FunktionsbereichAbteilungSetzen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_ABTEILUNG_SETZEN,
      IncidentsCommandService,
      ({ incidentsFunktionsbereichAbteilungRequest, optPayload }: PostFunktionsbereichAbteilungSetzenAction) => ({
        request: (service) => service.postFunktionsbereichAbteilungSetzen(incidentsFunktionsbereichAbteilungRequest),
        success: (payload) =>
          new PostFunktionsbereichAbteilungSetzenErfolgreichAction(
            payload,
            incidentsFunktionsbereichAbteilungRequest,
            optPayload,
          ),
        // The error takes the place of the response; the request and `optPayload` are the same
        // references as on the trigger.
        failure: (error) =>
          new PostFunktionsbereichAbteilungSetzenFehlerAction(
            error,
            incidentsFunktionsbereichAbteilungRequest,
            optPayload,
          ),
      }),
    ),
  );
}
