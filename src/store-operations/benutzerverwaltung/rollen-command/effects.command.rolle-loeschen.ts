// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_LOESCHEN,
  type PostRolleLoeschenAction,
  PostRolleLoeschenErfolgreichAction,
  PostRolleLoeschenFehlerAction,
} from './actions.command.rolle-loeschen';

/**
 * Connects the action for deleting a role with its service call. The mapping function takes
 * rolleRequest and optPayload from the action, sends the former and puts both into the success or
 * failure action. A reducer can thus tell from the result which request it belongs to.
 */
@Injectable()
export class BenutzerverwaltungRolleLoeschenEffects {
  readonly RolleLoeschen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_LOESCHEN,
      RollenCommandService,
      ({ rolleRequest, optPayload }: PostRolleLoeschenAction) => ({
        request: (service) => service.postRolleLoeschen(rolleRequest),
        // The request is needed here because the response is typed unknown and promises no role
        // data.
        success: (payload) => new PostRolleLoeschenErfolgreichAction(payload, rolleRequest, optPayload),
        failure: (error) => new PostRolleLoeschenFehlerAction(error, rolleRequest, optPayload),
      }),
    ),
  );
}
