// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_BEREICH_DETAIL,
  type GetBereichDetailAction,
  GetBereichDetailErfolgreichAction,
  GetBereichDetailFehlerAction,
} from './actions.query.bereich-detail';

/**
 * Loads one Bereich through the query service whenever GET_BEREICH_DETAIL is dispatched, and
 * reports the outcome as a success or failure action.
 */
@Injectable()
export class DisplaysteuerungBereichDetailEffects {
  readonly BereichDetail$ = createEffect(() =>
    storeOperation(
      GET_BEREICH_DETAIL,
      DisplaysteuerungQueryService,
      ({ bereich_id, optPayload }: GetBereichDetailAction) => ({
        request: (service) => service.getBereichDetail(bereich_id),
        // bereich_id comes from the triggering action, not from the loaded payload, so both
        // outcomes name exactly the id that was asked for.
        success: (payload) => new GetBereichDetailErfolgreichAction(payload, bereich_id, optPayload),
        failure: (error) => new GetBereichDetailFehlerAction(error, bereich_id, optPayload),
      }),
    ),
  );
}
