// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_CONFIG_TYPES,
  type GetVeranstaltungenConfigTypesAction,
  GetVeranstaltungenConfigTypesErfolgreichAction,
  GetVeranstaltungenConfigTypesFehlerAction,
} from './actions.query.veranstaltungen-config-types';

/**
 * Loads the configuration types through the templates client when GET_VERANSTALTUNGEN_CONFIG_TYPES
 * is dispatched, and passes them on inside the success action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenConfigTypesEffects {
  /**
   * Set up once per instance; the callback then runs per action, so optPayload is not shared
   * between requests.
   */
  readonly VeranstaltungenConfigTypes$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_CONFIG_TYPES,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungenConfigTypesAction) => ({
        request: (service) => service.getVeranstaltungenConfigTypes(),
        // Keeps the answer and the caller's context apart as two arguments.
        success: (payload) => new GetVeranstaltungenConfigTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungenConfigTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
