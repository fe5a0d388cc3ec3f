// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ZentraleQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ZENTRALE_LISTE,
  type GetZentraleListeAction,
  GetZentraleListeErfolgreichAction,
  GetZentraleListeFehlerAction,
} from './actions.query.zentrale-liste';

/**
 * Connects the GET_ZENTRALE_LISTE action to the service call that answers it, and wraps the
 * response or the error in an action for the store.
 */
@Injectable()
export class IncidentsZentraleListeEffects {
  readonly ZentraleListe$ = createEffect(() =>
    storeOperation(
      GET_ZENTRALE_LISTE,
      ZentraleQueryService,
      ({ veranstaltung_id, optPayload }: GetZentraleListeAction) => ({
        request: (service) => service.getZentraleListe(veranstaltung_id),
        success: (payload) => new GetZentraleListeErfolgreichAction(payload, veranstaltung_id, optPayload),
        // The error takes the place of the payload, while the ids and optPayload keep the same
        // positions as in the success action.
        failure: (error) => new GetZentraleListeFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
