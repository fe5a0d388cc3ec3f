// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_ABTEILUNG,
  type GetRolleAbteilungAction,
  GetRolleAbteilungErfolgreichAction,
  GetRolleAbteilungFehlerAction,
} from './actions.query.rolle-abteilung';

/**
 * Loads the Abteilung data of one rolle_id on GET_ROLLE_ABTEILUNG and passes the response or the
 * error on as an action.
 */
@Injectable()
export class IncidentsRolleAbteilungEffects {
  readonly RolleAbteilung$ = createEffect(() =>
    storeOperation(GET_ROLLE_ABTEILUNG, IncidentsQueryService, ({ rolle_id, optPayload }: GetRolleAbteilungAction) => ({
      request: (service) => service.getRolleAbteilung(rolle_id),
      // Argument order matters: response, then rolle_id, then optPayload. As optPayload is handed
      // on unchanged, a caller's context survives the round trip.
      success: (payload) => new GetRolleAbteilungErfolgreichAction(payload, rolle_id, optPayload),
      failure: (error) => new GetRolleAbteilungFehlerAction(error, rolle_id, optPayload),
    })),
  );
}
