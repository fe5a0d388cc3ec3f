// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_BEREICH_DETAIL_ADMIN,
  type GetBereichDetailAdminAction,
  GetBereichDetailAdminErfolgreichAction,
  GetBereichDetailAdminFehlerAction,
} from './actions.query.bereich-detail-admin';

/**
 * The action type is imported for checking only and vanishes at run time, whereas the constant and
 * the two result classes are needed as values.
 */
@Injectable()
export class DisplaysteuerungBereichDetailAdminEffects {
  /**
   * createEffect dispatches what the stream emits, so the result actions reach the reducers
   * without an explicit dispatch here.
   */
  readonly BereichDetailAdmin$ = createEffect(() =>
    storeOperation(
      GET_BEREICH_DETAIL_ADMIN,
      VerwaltenQueryService,
      ({ bereich_id, optPayload }: GetBereichDetailAdminAction) => ({
        request: (service) => service.getBereichDetailAdmin(bereich_id),
        // bereich_id comes from the triggering action, not from the response, so the result names
        // the id that was asked for.
        success: (payload) => new GetBereichDetailAdminErfolgreichAction(payload, bereich_id, optPayload),
        failure: (error) => new GetBereichDetailAdminFehlerAction(error, bereich_id, optPayload),
      }),
    ),
  );
}
