// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN,
  type PostFunktionsbereichFreigabeBerechtigungRolleEntfernenAction,
  PostFunktionsbereichFreigabeBerechtigungRolleEntfernenErfolgreichAction,
  PostFunktionsbereichFreigabeBerechtigungRolleEntfernenFehlerAction,
} from './actions.command.funktionsbereich-freigabe-berechtigung-rolle-entfernen';

/**
 * Connects the action for removing a role from the release permission of a Funktionsbereich to the
 * backend call. It mirrors the effect for adding a role: both destructure a rolleRequest, so the
 * request alone does not show which direction was meant. The action type and the service method
 * decide that, and they have to stay paired.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichFreigabeBerechtigungRolleEntfernenEffects {
  readonly FunktionsbereichFreigabeBerechtigungRolleEntfernen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN,
      FunktionsbereicheCommandService,
      ({ rolleRequest, optPayload }: PostFunktionsbereichFreigabeBerechtigungRolleEntfernenAction) => ({
        request: (service) => service.postFunktionsbereichFreigabeBerechtigungRolleEntfernen(rolleRequest),
        // Wraps the response in this operation's own success class, so a reducer knows from the
        // type that the role is to be taken out.
        success: (payload) =>
          new PostFunktionsbereichFreigabeBerechtigungRolleEntfernenErfolgreichAction(
            payload,
            rolleRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostFunktionsbereichFreigabeBerechtigungRolleEntfernenFehlerAction(error, rolleRequest, optPayload),
      }),
    ),
  );
}
