// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS,
  type GetIncidentsAnzeigeMandantOptionsAction,
  GetIncidentsAnzeigeMandantOptionsErfolgreichAction,
  GetIncidentsAnzeigeMandantOptionsFehlerAction,
} from './actions.query.incidents-anzeige-mandant-options';

/**
 * Links the load action for the Anzeige-Mandant options with the service method that fetches them,
 * and maps the result to a success or error action.
 */
@Injectable()
export class IncidentsIncidentsAnzeigeMandantOptionsEffects {
  /**
   * The type constant selects the action at runtime, while the annotation on the callback
   * parameter only informs the compiler. Both must name the same action, or optPayload would be
   * read from the wrong one.
   */
  readonly IncidentsAnzeigeMandantOptions$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentsAnzeigeMandantOptionsAction) => ({
        request: (service) => service.getIncidentsAnzeigeMandantOptions(),
        success: (payload) => new GetIncidentsAnzeigeMandantOptionsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentsAnzeigeMandantOptionsFehlerAction(error, optPayload),
      }),
    ),
  );
}
