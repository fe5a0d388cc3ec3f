// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_LOESCHEN,
  type PostFunktionsbereichLoeschenAction,
  PostFunktionsbereichLoeschenErfolgreichAction,
  PostFunktionsbereichLoeschenFehlerAction,
} from './actions.command.funktionsbereich-loeschen';

/**
 * Connects the action for deleting a Funktionsbereich to the backend call. The request from the
 * action goes to the service and then into the success or failure action, which gives a reducer
 * the entry to remove or to keep.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichLoeschenEffects {
  readonly FunktionsbereichLoeschen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_LOESCHEN,
      FunktionsbereicheCommandService,
      ({ funktionsbereichRequest, optPayload }: PostFunktionsbereichLoeschenAction) => ({
        request: (service) => service.postFunktionsbereichLoeschen(funktionsbereichRequest),
        // Without the request in this action a reducer would have to find the deleted entry in a
        // payload typed as unknown.
        success: (payload) =>
          new PostFunktionsbereichLoeschenErfolgreichAction(payload, funktionsbereichRequest, optPayload),
        failure: (error) => new PostFunktionsbereichLoeschenFehlerAction(error, funktionsbereichRequest, optPayload),
      }),
    ),
  );
}
