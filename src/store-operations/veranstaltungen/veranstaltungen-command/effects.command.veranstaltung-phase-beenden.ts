// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_PHASE_BEENDEN,
  type PostVeranstaltungPhaseBeendenAction,
  PostVeranstaltungPhaseBeendenErfolgreichAction,
  PostVeranstaltungPhaseBeendenFehlerAction,
} from './actions.command.veranstaltung-phase-beenden';

/**
 * Ties the action for ending a phase to its POST on the command service, and maps the response or
 * the error to a matching outcome action for the store.
 */
@Injectable()
export class VeranstaltungenVeranstaltungPhaseBeendenEffects {
  readonly VeranstaltungPhaseBeenden$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_PHASE_BEENDEN,
      VeranstaltungenCommandService,
      ({ veranstaltungPhaseRequest, optPayload }: PostVeranstaltungPhaseBeendenAction) => ({
        // Only the request object is sent; optPayload stays on the client and reappears in the
        // outcome actions.
        request: (service) => service.postVeranstaltungPhaseBeenden(veranstaltungPhaseRequest),
        // Request and optPayload are repeated here because the response alone need not tell which
        // call it answers.
        success: (payload) =>
          new PostVeranstaltungPhaseBeendenErfolgreichAction(payload, veranstaltungPhaseRequest, optPayload),
        failure: (error) => new PostVeranstaltungPhaseBeendenFehlerAction(error, veranstaltungPhaseRequest, optPayload),
      }),
    ),
  );
}
