// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_MELDUNG_ENTFERNEN,
  type PostIncidentMeldungEntfernenAction,
  PostIncidentMeldungEntfernenErfolgreichAction,
  PostIncidentMeldungEntfernenFehlerAction,
} from './actions.command.incident-meldung-entfernen';

/**
 * Sends the incidentMeldungRequest of a POST_INCIDENT_MELDUNG_ENTFERNEN action through
 * postIncidentMeldungEntfernen and reports the outcome as a new action. The class holds no state
 * of its own: what the outcome needs is captured from the triggering action.
 */
@Injectable()
export class IncidentsIncidentMeldungEntfernenEffects {
  readonly IncidentMeldungEntfernen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_MELDUNG_ENTFERNEN,
      IncidentsCommandService,
      ({ incidentMeldungRequest, optPayload }: PostIncidentMeldungEntfernenAction) => ({
        request: (service) => service.postIncidentMeldungEntfernen(incidentMeldungRequest),
        // The original request goes along with the response, so a reducer can see which entry was
        // meant without having stored it beforehand.
        success: (payload) =>
          new PostIncidentMeldungEntfernenErfolgreichAction(payload, incidentMeldungRequest, optPayload),
        failure: (error) => new PostIncidentMeldungEntfernenFehlerAction(error, incidentMeldungRequest, optPayload),
      }),
    ),
  );
}
