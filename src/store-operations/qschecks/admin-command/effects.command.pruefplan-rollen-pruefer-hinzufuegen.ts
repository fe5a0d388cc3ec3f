// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN,
  type PostPruefplanRollenPrueferHinzufuegenAction,
  PostPruefplanRollenPrueferHinzufuegenErfolgreichAction,
  PostPruefplanRollenPrueferHinzufuegenFehlerAction,
} from './actions.command.pruefplan-rollen-pruefer-hinzufuegen';

/**
 * Starts postPruefplanRollenPrueferHinzufuegen for a POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN
 * action and reports the result of the multi request as one action.
 */
@Injectable()
export class QschecksPruefplanRollenPrueferHinzufuegenEffects {
  /**
   * Callback parameters are destructured from the triggering action, so the request and both
   * results are built from the same values.
   */
  readonly PruefplanRollenPrueferHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN,
      AdminCommandService,
      ({ pruefplanRolleMultiRequest, optPayload }: PostPruefplanRollenPrueferHinzufuegenAction) => ({
        request: (service) => service.postPruefplanRollenPrueferHinzufuegen(pruefplanRolleMultiRequest),
        // The order payload, request, optPayload must match the action's constructor, which takes
        // them by position.
        success: (payload) =>
          new PostPruefplanRollenPrueferHinzufuegenErfolgreichAction(payload, pruefplanRolleMultiRequest, optPayload),
        failure: (error) =>
          new PostPruefplanRollenPrueferHinzufuegenFehlerAction(error, pruefplanRolleMultiRequest, optPayload),
      }),
    ),
  );
}
