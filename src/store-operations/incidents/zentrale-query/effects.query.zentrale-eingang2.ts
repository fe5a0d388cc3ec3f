// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ZentraleQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ZENTRALE_EINGANG2,
  type GetZentraleEingang2Action,
  GetZentraleEingang2ErfolgreichAction,
  GetZentraleEingang2FehlerAction,
} from './actions.query.zentrale-eingang2';

/**
 * Runs the getZentraleEingang2 query when its own load action arrives and reports the outcome as a
 * new action. It shares the service class with the getZentraleEingang effect, but not the actions.
 */
@Injectable()
export class IncidentsZentraleEingang2Effects {
  readonly ZentraleEingang2$ = createEffect(() =>
    storeOperation(
      GET_ZENTRALE_EINGANG2,
      ZentraleQueryService,
      ({ veranstaltung_id, optPayload }: GetZentraleEingang2Action) => ({
        request: (service) => service.getZentraleEingang2(veranstaltung_id),
        // Repeats the ids and optPayload so that a handler can tell which request this payload
        // answers.
        success: (payload) => new GetZentraleEingang2ErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetZentraleEingang2FehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
