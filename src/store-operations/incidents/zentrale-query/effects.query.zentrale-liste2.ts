// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ZentraleQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ZENTRALE_LISTE2,
  type GetZentraleListe2Action,
  GetZentraleListe2ErfolgreichAction,
  GetZentraleListe2FehlerAction,
} from './actions.query.zentrale-liste2';

/**
 * Listens for GET_ZENTRALE_LISTE2, calls the service with the ids from that action and emits a
 * success or failure action in return.
 */
@Injectable()
export class IncidentsZentraleListe2Effects {
  readonly ZentraleListe2$ = createEffect(() =>
    storeOperation(
      GET_ZENTRALE_LISTE2,
      ZentraleQueryService,
      ({ veranstaltung_id, optPayload }: GetZentraleListe2Action) => ({
        // The ids are passed on as they came, so a missing or null list reaches the service as
        // undefined or null, not as an empty array.
        request: (service) => service.getZentraleListe2(veranstaltung_id),
        success: (payload) => new GetZentraleListe2ErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetZentraleListe2FehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
