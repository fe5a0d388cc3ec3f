// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN,
  type GetFunktionsbereichePruefplaeneAdminAction,
  GetFunktionsbereichePruefplaeneAdminErfolgreichAction,
  GetFunktionsbereichePruefplaeneAdminFehlerAction,
} from './actions.query.funktionsbereiche-pruefplaene-admin';

/**
 * Has no providedIn, so the class must be registered with NgRx effects before its stream runs. The
 * operation has no id, so a load is told apart from another only by its optPayload.
 */
@Injectable()
export class QschecksFunktionsbereichePruefplaeneAdminEffects {
  readonly FunktionsbereichePruefplaeneAdmin$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN,
      AdminQueryService,
      ({ optPayload }: GetFunktionsbereichePruefplaeneAdminAction) => ({
        // The request takes no arguments; optPayload is not sent to the service.
        request: (service) => service.getFunktionsbereichePruefplaeneAdmin(),
        // Passes optPayload on unchanged, so the sender can recognise the answer to its own
        // action.
        success: (payload) => new GetFunktionsbereichePruefplaeneAdminErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunktionsbereichePruefplaeneAdminFehlerAction(error, optPayload),
      }),
    ),
  );
}
