// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_BEENDEN,
  type PostVeranstaltungBeendenAction,
  PostVeranstaltungBeendenErfolgreichAction,
  PostVeranstaltungBeendenFehlerAction,
} from './actions.command.veranstaltung-beenden';

/**
 * Connects the beenden trigger to its service call and turns the outcome into one of two result
 * actions. The request and optPayload of the trigger are handed on unchanged in both cases.
 */
@Injectable()
export class VeranstaltungenVeranstaltungBeendenEffects {
  readonly VeranstaltungBeenden$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_BEENDEN,
      AdminCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungBeendenAction) => ({
        // Only the service class is given to storeOperation; the instance comes in as a parameter,
        // so this class needs no constructor injection.
        request: (service) => service.postVeranstaltungBeenden(veranstaltungRequest),
        success: (payload) => new PostVeranstaltungBeendenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        failure: (error) => new PostVeranstaltungBeendenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
