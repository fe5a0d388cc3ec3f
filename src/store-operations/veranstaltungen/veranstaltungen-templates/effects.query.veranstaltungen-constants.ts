// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_CONSTANTS,
  type GetVeranstaltungenConstantsAction,
  GetVeranstaltungenConstantsErfolgreichAction,
  GetVeranstaltungenConstantsFehlerAction,
} from './actions.query.veranstaltungen-constants';

/**
 * Makes the constants of this area available to the store through a request. No check for
 * constants already loaded is made in this description.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenConstantsEffects {
  readonly VeranstaltungenConstants$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_CONSTANTS,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungenConstantsAction) => ({
        // Takes neither a filter nor the optPayload, which stays on the client side.
        request: (service) => service.getVeranstaltungenConstants(),
        success: (payload) => new GetVeranstaltungenConstantsErfolgreichAction(payload, optPayload),
        // Gives a handler both the reason for the failure and the context of the asking action.
        failure: (error) => new GetVeranstaltungenConstantsFehlerAction(error, optPayload),
      }),
    ),
  );
}
