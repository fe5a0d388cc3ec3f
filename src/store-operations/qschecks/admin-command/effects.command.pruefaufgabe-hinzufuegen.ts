// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFAUFGABE_HINZUFUEGEN,
  type PostPruefaufgabeHinzufuegenAction,
  PostPruefaufgabeHinzufuegenErfolgreichAction,
  PostPruefaufgabeHinzufuegenFehlerAction,
} from './actions.command.pruefaufgabe-hinzufuegen';

/**
 * Lets storeOperation run the PruefaufgabeHinzufuegen request for the start action, with a
 * callback that supplies the call and builds the success and failure actions from its result.
 */
@Injectable()
export class QschecksPruefaufgabeHinzufuegenEffects {
  readonly PruefaufgabeHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFAUFGABE_HINZUFUEGEN,
      AdminCommandService,
      ({ pruefaufgabeModelRequest, optPayload }: PostPruefaufgabeHinzufuegenAction) => ({
        request: (service) => service.postPruefaufgabeHinzufuegen(pruefaufgabeModelRequest),
        success: (payload) =>
          new PostPruefaufgabeHinzufuegenErfolgreichAction(payload, pruefaufgabeModelRequest, optPayload),
        // Passes on optPayload as well as the request, so whoever started the call can recognise
        // its own data in the error case too.
        failure: (error) => new PostPruefaufgabeHinzufuegenFehlerAction(error, pruefaufgabeModelRequest, optPayload),
      }),
    ),
  );
}
