// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN,
  type PostRolleMitteilungOptionenFestlegenAction,
  PostRolleMitteilungOptionenFestlegenErfolgreichAction,
  PostRolleMitteilungOptionenFestlegenFehlerAction,
} from './actions.command.rolle-mitteilung-optionen-festlegen';

/**
 * Sends the command when its load action arrives and turns the outcome into a success or failure
 * action for the store. The request object travels through all three callbacks.
 */
@Injectable()
export class KommunikationRolleMitteilungOptionenFestlegenEffects {
  readonly RolleMitteilungOptionenFestlegen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN,
      KommunikationCommandService,
      ({ kommunikationRolleMitteilungOptionenRequest, optPayload }: PostRolleMitteilungOptionenFestlegenAction) => ({
        // Only the request object is sent; optPayload is left out of the call.
        request: (service) => service.postRolleMitteilungOptionenFestlegen(kommunikationRolleMitteilungOptionenRequest),
        // Both result actions receive the request object that the load action held, not a copy, so
        // changing it while the call is running would also change what they report.
        success: (payload) =>
          new PostRolleMitteilungOptionenFestlegenErfolgreichAction(
            payload,
            kommunikationRolleMitteilungOptionenRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostRolleMitteilungOptionenFestlegenFehlerAction(
            error,
            kommunikationRolleMitteilungOptionenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
