// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_ANLEGEN,
  type PostRolleAnlegenAction,
  PostRolleAnlegenErfolgreichAction,
  PostRolleAnlegenFehlerAction,
} from './actions.command.rolle-anlegen';

/**
 * Connects the action for creating a role to the postRolleAnlegen call. The effect gives
 * storeOperation the action type, the service class and a function that derives three callbacks
 * from each action. These callbacks close over the action's request and optPayload, so the result
 * action carries both.
 */
@Injectable()
export class BenutzerverwaltungRolleAnlegenEffects {
  readonly RolleAnlegen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_ANLEGEN,
      RollenCommandService,
      ({ rolleAnlegenRequest, optPayload }: PostRolleAnlegenAction) => ({
        request: (service) => service.postRolleAnlegen(rolleAnlegenRequest),
        success: (payload) => new PostRolleAnlegenErfolgreichAction(payload, rolleAnlegenRequest, optPayload),
        // Leaving out optPayload would still compile, and the context would silently become null.
        failure: (error) => new PostRolleAnlegenFehlerAction(error, rolleAnlegenRequest, optPayload),
      }),
    ),
  );
}
