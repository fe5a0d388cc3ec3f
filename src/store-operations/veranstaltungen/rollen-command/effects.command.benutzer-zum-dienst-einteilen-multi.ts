// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI,
  type PostBenutzerZumDienstEinteilenMultiAction,
  PostBenutzerZumDienstEinteilenMultiErfolgreichAction,
  PostBenutzerZumDienstEinteilenMultiFehlerAction,
} from './actions.command.benutzer-zum-dienst-einteilen-multi';

/**
 * Turns one Multi assignment action into one post call and one kind of outcome action, success or
 * failure, for the complete request.
 */
@Injectable()
export class VeranstaltungenBenutzerZumDienstEinteilenMultiEffects {
  /**
   * The action type and the class of the callback parameter must belong together: destructuring
   * another action here would leave the request undefined.
   */
  readonly BenutzerZumDienstEinteilenMulti$ = createEffect(() =>
    storeOperation(
      POST_BENUTZER_ZUM_DIENST_EINTEILEN_MULTI,
      RollenCommandService,
      ({ benutzerZumDienstEinteilenMultiRequest, optPayload }: PostBenutzerZumDienstEinteilenMultiAction) => ({
        // The request object is passed on as a whole; it is not split into single assignments on
        // this side.
        request: (service) => service.postBenutzerZumDienstEinteilenMulti(benutzerZumDienstEinteilenMultiRequest),
        // Request and optPayload come from the closure over the trigger, so two commands in flight
        // do not mix their data.
        success: (payload) =>
          new PostBenutzerZumDienstEinteilenMultiErfolgreichAction(
            payload,
            benutzerZumDienstEinteilenMultiRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostBenutzerZumDienstEinteilenMultiFehlerAction(
            error,
            benutzerZumDienstEinteilenMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
