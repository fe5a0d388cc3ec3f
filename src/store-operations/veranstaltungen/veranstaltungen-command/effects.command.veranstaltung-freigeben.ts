// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_FREIGEBEN,
  type PostVeranstaltungFreigebenAction,
  PostVeranstaltungFreigebenErfolgreichAction,
  PostVeranstaltungFreigebenFehlerAction,
} from './actions.command.veranstaltung-freigeben';

/**
 * Ties the freigeben action to a call on the command service, and turns the response or the error
 * into an outcome action that also carries the request and optPayload, so a listener can match the
 * outcome to its trigger.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFreigebenEffects {
  readonly VeranstaltungFreigeben$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_FREIGEBEN,
      VeranstaltungenCommandService,
      ({ veranstaltungPhaseRequest, optPayload }: PostVeranstaltungFreigebenAction) => ({
        request: (service) => service.postVeranstaltungFreigeben(veranstaltungPhaseRequest),
        // Arguments go by position: response first, then the echoed request, then optPayload.
        success: (payload) =>
          new PostVeranstaltungFreigebenErfolgreichAction(payload, veranstaltungPhaseRequest, optPayload),
        // Same order as on success, with the error in the first slot.
        failure: (error) => new PostVeranstaltungFreigebenFehlerAction(error, veranstaltungPhaseRequest, optPayload),
      }),
    ),
  );
}
