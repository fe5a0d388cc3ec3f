// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ZentraleQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ZENTRALE_PINNWAND,
  type GetZentralePinnwandAction,
  GetZentralePinnwandErfolgreichAction,
  GetZentralePinnwandFehlerAction,
} from './actions.query.zentrale-pinnwand';

/**
 * Maps a GET_ZENTRALE_PINNWAND action to a request on ZentraleQueryService, then maps the response
 * or error to the action that carries it back to the store.
 */
@Injectable()
export class IncidentsZentralePinnwandEffects {
  readonly ZentralePinnwand$ = createEffect(() =>
    storeOperation(
      GET_ZENTRALE_PINNWAND,
      ZentraleQueryService,
      ({ veranstaltung_id, optPayload }: GetZentralePinnwandAction) => ({
        request: (service) => service.getZentralePinnwand(veranstaltung_id),
        // The ids and optPayload come from the action that started the request, not from the
        // response, so they still describe what was asked for.
        success: (payload) => new GetZentralePinnwandErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetZentralePinnwandFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
