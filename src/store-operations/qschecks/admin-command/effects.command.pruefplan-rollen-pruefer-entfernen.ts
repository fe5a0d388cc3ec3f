// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN,
  type PostPruefplanRollenPrueferEntfernenAction,
  PostPruefplanRollenPrueferEntfernenErfolgreichAction,
  PostPruefplanRollenPrueferEntfernenFehlerAction,
} from './actions.command.pruefplan-rollen-pruefer-entfernen';

/**
 * Maps a POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN action to its service call and the outcome to a
 * success or failure action.
 */
@Injectable()
export class QschecksPruefplanRollenPrueferEntfernenEffects {
  readonly PruefplanRollenPrueferEntfernen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN,
      AdminCommandService,
      ({ pruefplanRolleRequest, optPayload }: PostPruefplanRollenPrueferEntfernenAction) => ({
        // Despite the plural in the method name, the argument is the pruefplanRolleRequest, not
        // the multi request used for adding.
        request: (service) => service.postPruefplanRollenPrueferEntfernen(pruefplanRolleRequest),
        success: (payload) =>
          new PostPruefplanRollenPrueferEntfernenErfolgreichAction(payload, pruefplanRolleRequest, optPayload),
        // The failed request stays attached to the error, so a reducer can undo or mark exactly
        // the entry concerned.
        failure: (error) =>
          new PostPruefplanRollenPrueferEntfernenFehlerAction(error, pruefplanRolleRequest, optPayload),
      }),
    ),
  );
}
