// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL,
  type GetFunkprotokollAction,
  GetFunkprotokollErfolgreichAction,
  GetFunkprotokollFehlerAction,
} from './actions.query.funkprotokoll';

/**
 * Loads the Funkprotokoll of one veranstaltung_id when its action is dispatched, and passes the
 * response or the error on in a result action that repeats the id.
 */
@Injectable()
export class VeranstaltungenFunkprotokollEffects {
  readonly Funkprotokoll$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL,
      FunkprotokollQueryService,
      ({ veranstaltung_id, optPayload }: GetFunkprotokollAction) => ({
        request: (service) => service.getFunkprotokoll(veranstaltung_id),
        // Repeating the id matters when requests for several ids overlap, since a result can then
        // be matched without relying on arrival order.
        success: (payload) => new GetFunkprotokollErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetFunkprotokollFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
