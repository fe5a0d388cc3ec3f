// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_MELDUNG_ERFASSEN,
  type PostIncidentMeldungErfassenAction,
  PostIncidentMeldungErfassenErfolgreichAction,
  PostIncidentMeldungErfassenFehlerAction,
} from './actions.command.incident-meldung-erfassen';

/**
 * Runs postIncidentMeldungErfassen for a POST_INCIDENT_MELDUNG_ERFASSEN action and wraps the
 * response or the error in the matching outcome action. The same incidentMeldungRequest object is
 * sent and then echoed, so it should not be mutated while the call is under way.
 */
@Injectable()
export class IncidentsIncidentMeldungErfassenEffects {
  /**
   * The initializer runs while Angular constructs the class, so the effect exists as soon as the
   * instance does.
   */
  readonly IncidentMeldungErfassen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_MELDUNG_ERFASSEN,
      IncidentsCommandService,
      ({ incidentMeldungRequest, optPayload }: PostIncidentMeldungErfassenAction) => ({
        request: (service) => service.postIncidentMeldungErfassen(incidentMeldungRequest),
        success: (payload) =>
          new PostIncidentMeldungErfassenErfolgreichAction(payload, incidentMeldungRequest, optPayload),
        failure: (error) => new PostIncidentMeldungErfassenFehlerAction(error, incidentMeldungRequest, optPayload),
      }),
    ),
  );
}
