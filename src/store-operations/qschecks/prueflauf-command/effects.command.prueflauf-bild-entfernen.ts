// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFLAUF_BILD_ENTFERNEN,
  type PostPrueflaufBildEntfernenAction,
  PostPrueflaufBildEntfernenErfolgreichAction,
  PostPrueflaufBildEntfernenFehlerAction,
} from './actions.command.prueflauf-bild-entfernen';

/**
 * Carries out PostPrueflaufBildEntfernenAction through the command service and answers with a
 * success or error action holding the same prueflaufBildRequest.
 */
@Injectable()
export class QschecksPrueflaufBildEntfernenEffects {
  readonly PrueflaufBildEntfernen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFLAUF_BILD_ENTFERNEN,
      PrueflaufCommandService,
      ({ prueflaufBildRequest, optPayload }: PostPrueflaufBildEntfernenAction) => ({
        // This takes a prueflaufBildRequest, unlike the task-level removal, which works with a
        // prueflaufAufgabeBildRequest.
        request: (service) => service.postPrueflaufBildEntfernen(prueflaufBildRequest),
        success: (payload) =>
          new PostPrueflaufBildEntfernenErfolgreichAction(payload, prueflaufBildRequest, optPayload),
        // optPayload is handed back unchanged on failure too, so the dispatcher's own context
        // survives an error.
        failure: (error) => new PostPrueflaufBildEntfernenFehlerAction(error, prueflaufBildRequest, optPayload),
      }),
    ),
  );
}
