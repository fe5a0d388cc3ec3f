// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_ENTFERNEN,
  type PostPruefplanEntfernenAction,
  PostPruefplanEntfernenErfolgreichAction,
  PostPruefplanEntfernenFehlerAction,
} from './actions.command.pruefplan-entfernen';

/**
 * Turns a POST_PRUEFPLAN_ENTFERNEN action into a postPruefplanEntfernen call and the result into a
 * success or failure action.
 */
@Injectable()
export class QschecksPruefplanEntfernenEffects {
  readonly PruefplanEntfernen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_ENTFERNEN,
      AdminCommandService,
      ({ pruefplanRequest, optPayload }: PostPruefplanEntfernenAction) => ({
        // Takes pruefplanRequest, not the pruefplanModelRequest that adding and updating use.
        request: (service) => service.postPruefplanEntfernen(pruefplanRequest),
        // The request goes along because it tells a reducer which removal was confirmed, without
        // relying on the content of the answer.
        success: (payload) => new PostPruefplanEntfernenErfolgreichAction(payload, pruefplanRequest, optPayload),
        failure: (error) => new PostPruefplanEntfernenFehlerAction(error, pruefplanRequest, optPayload),
      }),
    ),
  );
}
