// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_ZENTRALE_SETZEN,
  type PostRolleZentraleSetzenAction,
  PostRolleZentraleSetzenErfolgreichAction,
  PostRolleZentraleSetzenFehlerAction,
} from './actions.command.rolle-zentrale-setzen';

/**
 * Carries a POST_ROLLE_ZENTRALE_SETZEN action to postRolleZentraleSetzen and its result back into
 * the store as an Erfolgreich or Fehler action. The trigger type, the service method and the
 * outcome classes have to be changed together.
 */
@Injectable()
export class IncidentsRolleZentraleSetzenEffects {
  readonly RolleZentraleSetzen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_ZENTRALE_SETZEN,
      IncidentsCommandService,
      ({ incidentsRolleOptionenRequest, optPayload }: PostRolleZentraleSetzenAction) => ({
        request: (service) => service.postRolleZentraleSetzen(incidentsRolleOptionenRequest),
        // The destructured names must match the action's properties, since the mapper reads the
        // request and optPayload from there and nowhere else.
        success: (payload) =>
          new PostRolleZentraleSetzenErfolgreichAction(payload, incidentsRolleOptionenRequest, optPayload),
        failure: (error) => new PostRolleZentraleSetzenFehlerAction(error, incidentsRolleOptionenRequest, optPayload),
      }),
    ),
  );
}
