// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_ABTEILUNG_SETZEN,
  type PostRolleAbteilungSetzenAction,
  PostRolleAbteilungSetzenErfolgreichAction,
  PostRolleAbteilungSetzenFehlerAction,
} from './actions.command.rolle-abteilung-setzen';

/**
 * Carries a POST_ROLLE_ABTEILUNG_SETZEN action to postRolleAbteilungSetzen and its result back
 * into the store as an Erfolgreich or Fehler action.
 */
@Injectable()
export class IncidentsRolleAbteilungSetzenEffects {
  readonly RolleAbteilungSetzen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_ABTEILUNG_SETZEN,
      IncidentsCommandService,
      ({ incidentsRolleOptionenRequest, optPayload }: PostRolleAbteilungSetzenAction) => ({
        // The Zentrale operation uses a property of the same name, incidentsRolleOptionenRequest,
        // so the service method chosen here is what makes this the Abteilung variant.
        request: (service) => service.postRolleAbteilungSetzen(incidentsRolleOptionenRequest),
        success: (payload) =>
          new PostRolleAbteilungSetzenErfolgreichAction(payload, incidentsRolleOptionenRequest, optPayload),
        // The request is echoed on failure too, so a handler can tell which setting was not
        // confirmed.
        failure: (error) => new PostRolleAbteilungSetzenFehlerAction(error, incidentsRolleOptionenRequest, optPayload),
      }),
    ),
  );
}
