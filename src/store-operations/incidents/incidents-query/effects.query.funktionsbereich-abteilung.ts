// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_ABTEILUNG,
  type GetFunktionsbereichAbteilungAction,
  GetFunktionsbereichAbteilungErfolgreichAction,
  GetFunktionsbereichAbteilungFehlerAction,
} from './actions.query.funktionsbereich-abteilung';

/**
 * Loads the department of a funktionsbereich_id when GET_FUNKTIONSBEREICH_ABTEILUNG is dispatched,
 * and turns the outcome into a success or failure action. It hands storeOperation the action type,
 * the service class and a function that builds the request and both answers from the action.
 */
@Injectable()
export class IncidentsFunktionsbereichAbteilungEffects {
  readonly FunktionsbereichAbteilung$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_ABTEILUNG,
      IncidentsQueryService,
      ({ funktionsbereich_id, optPayload }: GetFunktionsbereichAbteilungAction) => ({
        request: (service) => service.getFunktionsbereichAbteilung(funktionsbereich_id),
        // The id and optPayload come from the action that started this request, so the answer
        // stays tied to it even when several requests overlap.
        success: (payload) =>
          new GetFunktionsbereichAbteilungErfolgreichAction(payload, funktionsbereich_id, optPayload),
        failure: (error) => new GetFunktionsbereichAbteilungFehlerAction(error, funktionsbereich_id, optPayload),
      }),
    ),
  );
}
