// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_TRIGGER_LIST_ADMIN,
  type GetTriggerListAdminAction,
  GetTriggerListAdminErfolgreichAction,
  GetTriggerListAdminFehlerAction,
} from './actions.query.trigger-list-admin';

@Injectable()
export class DisplaysteuerungTriggerListAdminEffects {
  /**
   * The listed type is the sole trigger passed in. The result actions have other type strings, so
   * dispatching them does not start the request again.
   */
  readonly TriggerListAdmin$ = createEffect(() =>
    storeOperation(GET_TRIGGER_LIST_ADMIN, VerwaltenQueryService, ({ optPayload }: GetTriggerListAdminAction) => ({
      // Takes no arguments because the triggering action has no request data; optPayload is not
      // sent to the service.
      request: (service) => service.getTriggerListAdmin(),
      // Passes the response on as received, without mapping or checking it.
      success: (payload) => new GetTriggerListAdminErfolgreichAction(payload, optPayload),
      failure: (error) => new GetTriggerListAdminFehlerAction(error, optPayload),
    })),
  );
}
