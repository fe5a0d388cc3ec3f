// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGS_TYPEN_ADMIN,
  type GetVeranstaltungsTypenAdminAction,
  GetVeranstaltungsTypenAdminErfolgreichAction,
  GetVeranstaltungsTypenAdminFehlerAction,
} from './actions.query.veranstaltungs-typen-admin';

/**
 * Loads the event types, which are not tied to a single event; accordingly neither the request nor
 * the outcomes carry an id.
 */
@Injectable()
export class VeranstaltungenVeranstaltungsTypenAdminEffects {
  readonly VeranstaltungsTypenAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGS_TYPEN_ADMIN,
      AdminQueryService,
      ({ optPayload }: GetVeranstaltungsTypenAdminAction) => ({
        // optPayload is left out of the call on purpose of the signature: the service method takes
        // no arguments, and the value is only returned with the outcome.
        request: (service) => service.getVeranstaltungsTypenAdmin(),
        success: (payload) => new GetVeranstaltungsTypenAdminErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungsTypenAdminFehlerAction(error, optPayload),
      }),
    ),
  );
}
