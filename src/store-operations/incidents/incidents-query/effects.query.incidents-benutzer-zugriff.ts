// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_BENUTZER_ZUGRIFF,
  type GetIncidentsBenutzerZugriffAction,
  GetIncidentsBenutzerZugriffErfolgreichAction,
  GetIncidentsBenutzerZugriffFehlerAction,
} from './actions.query.incidents-benutzer-zugriff';

/**
 * Loads the incident access data of the user when GET_INCIDENTS_BENUTZER_ZUGRIFF is dispatched,
 * and answers with a success or failure action.
 */
@Injectable()
export class IncidentsIncidentsBenutzerZugriffEffects {
  readonly IncidentsBenutzerZugriff$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_BENUTZER_ZUGRIFF,
      IncidentsQueryService,
      ({ optPayload }: GetIncidentsBenutzerZugriffAction) => ({
        // The call has no arguments, so nothing from the action influences the request; optPayload
        // is the only value carried from the action to the answer.
        request: (service) => service.getIncidentsBenutzerZugriff(),
        success: (payload) => new GetIncidentsBenutzerZugriffErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentsBenutzerZugriffFehlerAction(error, optPayload),
      }),
    ),
  );
}
