// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_ZENTRALE,
  type GetRolleZentraleAction,
  GetRolleZentraleErfolgreichAction,
  GetRolleZentraleFehlerAction,
} from './actions.query.rolle-zentrale';

/**
 * Loads the Zentrale data of one rolle_id on GET_ROLLE_ZENTRALE and passes the response or the
 * error on as an action.
 */
@Injectable()
export class IncidentsRolleZentraleEffects {
  readonly RolleZentrale$ = createEffect(() =>
    storeOperation(GET_ROLLE_ZENTRALE, IncidentsQueryService, ({ rolle_id, optPayload }: GetRolleZentraleAction) => ({
      request: (service) => service.getRolleZentrale(rolle_id),
      success: (payload) => new GetRolleZentraleErfolgreichAction(payload, rolle_id, optPayload),
      // A failure ends in an action of its own that repeats rolle_id and optPayload, so the store
      // learns which load failed and not just that one did.
      failure: (error) => new GetRolleZentraleFehlerAction(error, rolle_id, optPayload),
    })),
  );
}
