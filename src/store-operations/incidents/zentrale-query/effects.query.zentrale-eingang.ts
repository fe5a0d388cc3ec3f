// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ZentraleQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ZENTRALE_EINGANG,
  type GetZentraleEingangAction,
  GetZentraleEingangErfolgreichAction,
  GetZentraleEingangFehlerAction,
} from './actions.query.zentrale-eingang';

/**
 * Turns a GET_ZENTRALE_EINGANG action into a service call and the outcome into a success or
 * failure action, which createEffect dispatches to the store.
 */
@Injectable()
export class IncidentsZentraleEingangEffects {
  readonly ZentraleEingang$ = createEffect(() =>
    storeOperation(
      GET_ZENTRALE_EINGANG,
      ZentraleQueryService,
      ({ veranstaltung_id, optPayload }: GetZentraleEingangAction) => ({
        // Only veranstaltung_id goes to the service; optPayload bypasses the request and reappears
        // unchanged on the result action.
        request: (service) => service.getZentraleEingang(veranstaltung_id),
        success: (payload) => new GetZentraleEingangErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetZentraleEingangFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
