// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_ALLE,
  type GetVeranstaltungenAlleAction,
  GetVeranstaltungenAlleErfolgreichAction,
  GetVeranstaltungenAlleFehlerAction,
} from './actions.query.veranstaltungen-alle';

/**
 * Loads all Veranstaltungen through a query without parameters and dispatches the result or the
 * error.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenAlleEffects {
  readonly VeranstaltungenAlle$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_ALLE,
      VeranstaltungenQueryService,
      ({ optPayload }: GetVeranstaltungenAlleAction) => ({
        // No filter or page is passed, so this effect cannot limit the amount requested.
        request: (service) => service.getVeranstaltungenAlle(),
        // The payload is followed directly by optPayload, because the load action has no ids to
        // hand on.
        success: (payload) => new GetVeranstaltungenAlleErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungenAlleFehlerAction(error, optPayload),
      }),
    ),
  );
}
