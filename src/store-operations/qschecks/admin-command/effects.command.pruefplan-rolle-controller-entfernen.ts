// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN,
  type PostPruefplanRolleControllerEntfernenAction,
  PostPruefplanRolleControllerEntfernenErfolgreichAction,
  PostPruefplanRolleControllerEntfernenFehlerAction,
} from './actions.command.pruefplan-rolle-controller-entfernen';

/**
 * Carries a POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN action through to the service method of the
 * same name and reports success or failure back to the store.
 */
@Injectable()
export class QschecksPruefplanRolleControllerEntfernenEffects {
  /**
   * The action type picks the trigger, the service class names the client, and the callback
   * derives the call and both result actions from one action.
   */
  readonly PruefplanRolleControllerEntfernen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN,
      AdminCommandService,
      ({ pruefplanRolleRequest, optPayload }: PostPruefplanRolleControllerEntfernenAction) => ({
        request: (service) => service.postPruefplanRolleControllerEntfernen(pruefplanRolleRequest),
        // optPayload is handed on unread, so whoever dispatched the action can use it to recognise
        // the result.
        success: (payload) =>
          new PostPruefplanRolleControllerEntfernenErfolgreichAction(payload, pruefplanRolleRequest, optPayload),
        failure: (error) =>
          new PostPruefplanRolleControllerEntfernenFehlerAction(error, pruefplanRolleRequest, optPayload),
      }),
    ),
  );
}
