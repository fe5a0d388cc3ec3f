// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleQueryService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_EINLASSKONTROLLE_ROLLE,
  type GetEinlasskontrolleRolleAction,
  GetEinlasskontrolleRolleErfolgreichAction,
  GetEinlasskontrolleRolleFehlerAction,
} from './actions.query.einlasskontrolle-rolle';

@Injectable()
export class EinlasskontrolleEinlasskontrolleRolleEffects {
  /**
   * Reads rolle_id and optPayload once from the triggering action; the functions below share these
   * constants, so a later load for another role cannot alter the result of this one.
   */
  readonly EinlasskontrolleRolle$ = createEffect(() =>
    storeOperation(
      GET_EINLASSKONTROLLE_ROLLE,
      EinlasskontrolleQueryService,
      ({ rolle_id, optPayload }: GetEinlasskontrolleRolleAction) => ({
        request: (service) => service.getEinlasskontrolleRolle(rolle_id),
        // Passes on the requested id, so the reducer need not look for it in the response.
        success: (payload) => new GetEinlasskontrolleRolleErfolgreichAction(payload, rolle_id, optPayload),
        // The error itself is not relied on to name the role; the id is added from the closure.
        failure: (error) => new GetEinlasskontrolleRolleFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
