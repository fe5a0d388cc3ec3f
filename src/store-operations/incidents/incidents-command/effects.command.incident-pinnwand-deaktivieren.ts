// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_PINNWAND_DEAKTIVIEREN,
  type PostIncidentPinnwandDeaktivierenAction,
  PostIncidentPinnwandDeaktivierenErfolgreichAction,
  PostIncidentPinnwandDeaktivierenFehlerAction,
} from './actions.command.incident-pinnwand-deaktivieren';

/**
 * Handles POST_INCIDENT_PINNWAND_DEAKTIVIEREN by calling postIncidentPinnwandDeaktivieren and
 * answering with a success or failure action. It destructures the same property names as the
 * activating effect, so the constant and the service method are what keep the two directions
 * apart.
 */
@Injectable()
export class IncidentsIncidentPinnwandDeaktivierenEffects {
  readonly IncidentPinnwandDeaktivieren$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_PINNWAND_DEAKTIVIEREN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentPinnwandDeaktivierenAction) => ({
        request: (service) => service.postIncidentPinnwandDeaktivieren(incidentRequest),
        success: (payload) =>
          new PostIncidentPinnwandDeaktivierenErfolgreichAction(payload, incidentRequest, optPayload),
        // The Fehler action keeps the request, which gives a handler what it needs to dispatch the
        // operation again.
        failure: (error) => new PostIncidentPinnwandDeaktivierenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
