// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN,
  type GetVeranstaltungenAngelegteAdminAction,
  GetVeranstaltungenAngelegteAdminErfolgreichAction,
  GetVeranstaltungenAngelegteAdminFehlerAction,
} from './actions.query.veranstaltungen-angelegte-admin';

/**
 * Loads the events of the "Angelegte" query. Which events belong to it is not decided here: the
 * effect sends no filter and passes the service's answer on unchanged.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenAngelegteAdminEffects {
  readonly VeranstaltungenAngelegteAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN,
      AdminQueryService,
      ({ optPayload }: GetVeranstaltungenAngelegteAdminAction) => ({
        request: (service) => service.getVeranstaltungenAngelegteAdmin(),
        // Without an id in the action, a reducer has to recognise this list by the action type
        // alone.
        success: (payload) => new GetVeranstaltungenAngelegteAdminErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungenAngelegteAdminFehlerAction(error, optPayload),
      }),
    ),
  );
}
