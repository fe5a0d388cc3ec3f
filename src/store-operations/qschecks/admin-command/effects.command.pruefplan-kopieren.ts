// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_KOPIEREN,
  type PostPruefplanKopierenAction,
  PostPruefplanKopierenErfolgreichAction,
  PostPruefplanKopierenFehlerAction,
} from './actions.command.pruefplan-kopieren';

/**
 * Answers a POST_PRUEFPLAN_KOPIEREN action with a postPruefplanKopieren call and publishes the
 * outcome as an action.
 */
@Injectable()
export class QschecksPruefplanKopierenEffects {
  /**
   * The effect runs only once the class is registered with NgRx; being injectable alone does not
   * subscribe it.
   */
  readonly PruefplanKopieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_KOPIEREN,
      AdminCommandService,
      ({ pruefplanRequest, optPayload }: PostPruefplanKopierenAction) => ({
        request: (service) => service.postPruefplanKopieren(pruefplanRequest),
        // payload is the server's answer, while pruefplanRequest is what was asked for; swapping
        // them would mislead reducers.
        success: (payload) => new PostPruefplanKopierenErfolgreichAction(payload, pruefplanRequest, optPayload),
        failure: (error) => new PostPruefplanKopierenFehlerAction(error, pruefplanRequest, optPayload),
      }),
    ),
  );
}
