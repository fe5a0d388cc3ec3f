// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFCHECKLISTE_HINZUFUEGEN,
  type PostPruefchecklisteHinzufuegenAction,
  PostPruefchecklisteHinzufuegenErfolgreichAction,
  PostPruefchecklisteHinzufuegenFehlerAction,
} from './actions.command.pruefcheckliste-hinzufuegen';

/**
 * Sets up the PruefchecklisteHinzufuegen call as an effect: the start action provides the model
 * request, and storeOperation receives handlers for sending it and for both outcomes.
 */
@Injectable()
export class QschecksPruefchecklisteHinzufuegenEffects {
  /**
   * The callback takes the fields from each start action, so its handlers keep that action's own
   * request and optPayload.
   */
  readonly PruefchecklisteHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFCHECKLISTE_HINZUFUEGEN,
      AdminCommandService,
      ({ pruefchecklisteModelRequest, optPayload }: PostPruefchecklisteHinzufuegenAction) => ({
        request: (service) => service.postPruefchecklisteHinzufuegen(pruefchecklisteModelRequest),
        success: (payload) =>
          new PostPruefchecklisteHinzufuegenErfolgreichAction(payload, pruefchecklisteModelRequest, optPayload),
        failure: (error) =>
          new PostPruefchecklisteHinzufuegenFehlerAction(error, pruefchecklisteModelRequest, optPayload),
      }),
    ),
  );
}
