// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MEINE_MANDANTEN,
  type GetMeineMandantenAction,
  GetMeineMandantenErfolgreichAction,
  GetMeineMandantenFehlerAction,
} from './actions.query.meine-mandanten';

/**
 * Loads the list of MandantInfo entries with the logo settings of the triggering action. The same
 * settings and optPayload are copied into the outcome, so results of differing requests can be
 * told apart.
 */
@Injectable()
export class ApiMeineMandantenEffects {
  readonly MeineMandanten$ = createEffect(() =>
    storeOperation(
      GET_MEINE_MANDANTEN,
      MandantenService,
      ({ logos, pWidth, pHheight, optPayload }: GetMeineMandantenAction) => ({
        // Settings left out of the action arrive here as undefined; no defaults are filled in.
        request: (service) => service.getMeineMandanten(logos, pWidth, pHheight),
        success: (payload) => new GetMeineMandantenErfolgreichAction(payload, logos, pWidth, pHheight, optPayload),
        failure: (error) => new GetMeineMandantenFehlerAction(error, logos, pWidth, pHheight, optPayload),
      }),
    ),
  );
}
