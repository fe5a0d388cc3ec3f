// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEF_ANTWORT_AKTUALISIEREN,
  type PostPruefAntwortAktualisierenAction,
  PostPruefAntwortAktualisierenErfolgreichAction,
  PostPruefAntwortAktualisierenFehlerAction,
} from './actions.command.pruef-antwort-aktualisieren';

/**
 * Connects the start action of PruefAntwortAktualisieren to the AdminCommandService call and turns
 * its result into a success or failure action, by giving storeOperation the action type, the
 * service class and a callback that builds the three handlers.
 */
@Injectable()
export class QschecksPruefAntwortAktualisierenEffects {
  readonly PruefAntwortAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEF_ANTWORT_AKTUALISIEREN,
      AdminCommandService,
      ({ pruefAntwortModelRequest, optPayload }: PostPruefAntwortAktualisierenAction) => ({
        request: (service) => service.postPruefAntwortAktualisieren(pruefAntwortModelRequest),
        // The request comes from the closure, so the outcome action holds the same object the
        // start action brought.
        success: (payload) =>
          new PostPruefAntwortAktualisierenErfolgreichAction(payload, pruefAntwortModelRequest, optPayload),
        failure: (error) => new PostPruefAntwortAktualisierenFehlerAction(error, pruefAntwortModelRequest, optPayload),
      }),
    ),
  );
}
