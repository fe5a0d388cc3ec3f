// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_AKTUALISIEREN,
  type PostPruefplanAktualisierenAction,
  PostPruefplanAktualisierenErfolgreichAction,
  PostPruefplanAktualisierenFehlerAction,
} from './actions.command.pruefplan-aktualisieren';

/**
 * Sends the pruefplanModelRequest of a POST_PRUEFPLAN_AKTUALISIEREN action to the backend client
 * and maps the reply or the error to a follow-up action.
 */
@Injectable()
export class QschecksPruefplanAktualisierenEffects {
  /**
   * The follow-up actions have types of their own, so dispatching them does not start this effect
   * again.
   */
  readonly PruefplanAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_AKTUALISIEREN,
      AdminCommandService,
      ({ pruefplanModelRequest, optPayload }: PostPruefplanAktualisierenAction) => ({
        request: (service) => service.postPruefplanAktualisieren(pruefplanModelRequest),
        // Hands back the model that was sent next to the answer, so both are at hand in the
        // reducer.
        success: (payload) =>
          new PostPruefplanAktualisierenErfolgreichAction(payload, pruefplanModelRequest, optPayload),
        failure: (error) => new PostPruefplanAktualisierenFehlerAction(error, pruefplanModelRequest, optPayload),
      }),
    ),
  );
}
