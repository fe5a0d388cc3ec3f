// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ZentraleQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ZENTRALE_PINNWAND2,
  type GetZentralePinnwand2Action,
  GetZentralePinnwand2ErfolgreichAction,
  GetZentralePinnwand2FehlerAction,
} from './actions.query.zentrale-pinnwand2';

/**
 * Carries out the load action of the GetZentralePinnwand2 query and closes it with the success or
 * failure action that the reducer union also lists.
 */
@Injectable()
export class IncidentsZentralePinnwand2Effects {
  readonly ZentralePinnwand2$ = createEffect(() =>
    storeOperation(
      GET_ZENTRALE_PINNWAND2,
      ZentraleQueryService,
      ({ veranstaltung_id, optPayload }: GetZentralePinnwand2Action) => ({
        request: (service) => service.getZentralePinnwand2(veranstaltung_id),
        // The payload must come first: it is typed unknown, so the compiler would accept the ids
        // in its place. Both later arguments are optional, and leaving them out would lose the
        // link to the request.
        success: (payload) => new GetZentralePinnwand2ErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetZentralePinnwand2FehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
