// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN,
  type PostVeranstaltungBeobachterFestlegenAction,
  PostVeranstaltungBeobachterFestlegenErfolgreichAction,
  PostVeranstaltungBeobachterFestlegenFehlerAction,
} from './actions.command.veranstaltung-beobachter-festlegen';

/**
 * Connects the trigger action to postVeranstaltungBeobachterFestlegen and reports the outcome as a
 * success or failure action. The mapper destructures the trigger once, and its three callbacks
 * share those values through their closure.
 */
@Injectable()
export class VeranstaltungenVeranstaltungBeobachterFestlegenEffects {
  readonly VeranstaltungBeobachterFestlegen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_BEOBACHTER_FESTLEGEN,
      AdminCommandService,
      ({ veranstaltungRolleRequest, optPayload }: PostVeranstaltungBeobachterFestlegenAction) => ({
        request: (service) => service.postVeranstaltungBeobachterFestlegen(veranstaltungRolleRequest),
        // The response goes first, then the original request, then optPayload; the failure action
        // takes the same order with the error in the first place.
        success: (payload) =>
          new PostVeranstaltungBeobachterFestlegenErfolgreichAction(payload, veranstaltungRolleRequest, optPayload),
        failure: (error) =>
          new PostVeranstaltungBeobachterFestlegenFehlerAction(error, veranstaltungRolleRequest, optPayload),
      }),
    ),
  );
}
