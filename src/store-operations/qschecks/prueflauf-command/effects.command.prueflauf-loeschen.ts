// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFLAUF_LOESCHEN,
  type PostPrueflaufLoeschenAction,
  PostPrueflaufLoeschenErfolgreichAction,
  PostPrueflaufLoeschenFehlerAction,
} from './actions.command.prueflauf-loeschen';

/**
 * Passes the prueflaufRequest of a PostPrueflaufLoeschenAction to postPrueflaufLoeschen and
 * publishes the outcome as a success or error action.
 */
@Injectable()
export class QschecksPrueflaufLoeschenEffects {
  readonly PrueflaufLoeschen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFLAUF_LOESCHEN,
      PrueflaufCommandService,
      ({ prueflaufRequest, optPayload }: PostPrueflaufLoeschenAction) => ({
        request: (service) => service.postPrueflaufLoeschen(prueflaufRequest),
        // Code that drops the deleted entry from the state can read prueflaufRequest from this
        // action instead of relying on the response.
        success: (payload) => new PostPrueflaufLoeschenErfolgreichAction(payload, prueflaufRequest, optPayload),
        // The error takes the payload position that the response has on success.
        failure: (error) => new PostPrueflaufLoeschenFehlerAction(error, prueflaufRequest, optPayload),
      }),
    ),
  );
}
