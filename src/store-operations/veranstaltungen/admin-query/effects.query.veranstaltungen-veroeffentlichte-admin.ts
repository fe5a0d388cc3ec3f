// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN,
  type GetVeranstaltungenVeroeffentlichteAdminAction,
  GetVeranstaltungenVeroeffentlichteAdminErfolgreichAction,
  GetVeranstaltungenVeroeffentlichteAdminFehlerAction,
} from './actions.query.veranstaltungen-veroeffentlichte-admin';

/**
 * Loads the events of the "Veroeffentlichte" query. The flow is trigger action, service call
 * without arguments, then a success or failure action that NgRx dispatches to the store.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenVeroeffentlichteAdminEffects {
  /**
   * The property is a field initialiser, so the stream is set up once per instance of the class;
   * NgRx subscribes to it when the class is registered.
   */
  readonly VeranstaltungenVeroeffentlichteAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_VEROEFFENTLICHTE_ADMIN,
      AdminQueryService,
      ({ optPayload }: GetVeranstaltungenVeroeffentlichteAdminAction) => ({
        request: (service) => service.getVeranstaltungenVeroeffentlichteAdmin(),
        success: (payload) => new GetVeranstaltungenVeroeffentlichteAdminErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungenVeroeffentlichteAdminFehlerAction(error, optPayload),
      }),
    ),
  );
}
