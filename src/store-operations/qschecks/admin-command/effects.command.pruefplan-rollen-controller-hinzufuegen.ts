// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN,
  type PostPruefplanRollenControllerHinzufuegenAction,
  PostPruefplanRollenControllerHinzufuegenErfolgreichAction,
  PostPruefplanRollenControllerHinzufuegenFehlerAction,
} from './actions.command.pruefplan-rollen-controller-hinzufuegen';

/**
 * Forwards the multi request of a POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN action to the
 * service and turns the single reply into one success or failure action.
 */
@Injectable()
export class QschecksPruefplanRollenControllerHinzufuegenEffects {
  readonly PruefplanRollenControllerHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_ROLLEN_CONTROLLER_HINZUFUEGEN,
      AdminCommandService,
      ({ pruefplanRolleMultiRequest, optPayload }: PostPruefplanRollenControllerHinzufuegenAction) => ({
        // Takes a pruefplanRolleMultiRequest, whereas removing a controller takes a
        // pruefplanRolleRequest; the two are not interchangeable here.
        request: (service) => service.postPruefplanRollenControllerHinzufuegen(pruefplanRolleMultiRequest),
        success: (payload) =>
          new PostPruefplanRollenControllerHinzufuegenErfolgreichAction(
            payload,
            pruefplanRolleMultiRequest,
            optPayload,
          ),
        // The failure action covers the whole multi request: nothing here splits it up or says
        // which part of it failed.
        failure: (error) =>
          new PostPruefplanRollenControllerHinzufuegenFehlerAction(error, pruefplanRolleMultiRequest, optPayload),
      }),
    ),
  );
}
