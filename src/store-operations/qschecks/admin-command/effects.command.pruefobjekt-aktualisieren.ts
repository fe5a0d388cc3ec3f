// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFOBJEKT_AKTUALISIEREN,
  type PostPruefobjektAktualisierenAction,
  PostPruefobjektAktualisierenErfolgreichAction,
  PostPruefobjektAktualisierenFehlerAction,
} from './actions.command.pruefobjekt-aktualisieren';

/**
 * Gives storeOperation the start type, service and handlers for PruefobjektAktualisieren, so the
 * model request is sent and its result comes back as a success or failure action.
 */
@Injectable()
export class QschecksPruefobjektAktualisierenEffects {
  readonly PruefobjektAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFOBJEKT_AKTUALISIEREN,
      AdminCommandService,
      ({ pruefobjektModelRequest, optPayload }: PostPruefobjektAktualisierenAction) => ({
        request: (service) => service.postPruefobjektAktualisieren(pruefobjektModelRequest),
        success: (payload) =>
          new PostPruefobjektAktualisierenErfolgreichAction(payload, pruefobjektModelRequest, optPayload),
        // Keeps the submitted model in the failure action, so the values entered are still at hand
        // after an error.
        failure: (error) => new PostPruefobjektAktualisierenFehlerAction(error, pruefobjektModelRequest, optPayload),
      }),
    ),
  );
}
