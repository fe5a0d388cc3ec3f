// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_BILD_SCALED,
  type GetIncidentBildScaledAction,
  GetIncidentBildScaledErfolgreichAction,
  GetIncidentBildScaledFehlerAction,
} from './actions.query.incident-bild-scaled';

/**
 * Requests an image of an incident in a given width and height when GET_INCIDENT_BILD_SCALED is
 * dispatched, and answers with a success or failure action that repeats the ids and the size.
 */
@Injectable()
export class IncidentsIncidentBildScaledEffects {
  readonly IncidentBildScaled$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_BILD_SCALED,
      IncidentsQueryService,
      ({ incident_id, bild_id, width, height, optPayload }: GetIncidentBildScaledAction) => ({
        request: (service) => service.getIncidentBildScaled(incident_id, bild_id, width, height),
        // The response is dropped here: the success action says which image and size were
        // requested but does not carry the image itself.
        success: () => new GetIncidentBildScaledErfolgreichAction(incident_id, bild_id, width, height, optPayload),
        failure: (error) =>
          new GetIncidentBildScaledFehlerAction(error, incident_id, bild_id, width, height, optPayload),
      }),
    ),
  );
}
