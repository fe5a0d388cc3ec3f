// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN,
  type GetChecklisteAbarbeiterRollenAdminAction,
  GetChecklisteAbarbeiterRollenAdminErfolgreichAction,
  GetChecklisteAbarbeiterRollenAdminFehlerAction,
} from './actions.query.checkliste-abarbeiter-rollen-admin';

/**
 * Connects the load action for the Abarbeiter roles of a Checkliste with AdminQueryService.
 * storeOperation receives the action type, the service class and a function that turns an action
 * into its request, success and failure callbacks.
 */
@Injectable()
export class VeranstaltungenChecklisteAbarbeiterRollenAdminEffects {
  readonly ChecklisteAbarbeiterRollenAdmin$ = createEffect(() =>
    storeOperation(
      GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN,
      AdminQueryService,
      ({ checkliste_id, optPayload }: GetChecklisteAbarbeiterRollenAdminAction) => ({
        // optPayload is not sent with the request; the callbacks below close over it and return it
        // in the result action.
        request: (service) => service.getChecklisteAbarbeiterRollenAdmin(checkliste_id),
        success: (payload) =>
          new GetChecklisteAbarbeiterRollenAdminErfolgreichAction(payload, checkliste_id, optPayload),
        // Repeats checkliste_id so that the failure can be assigned to the Checkliste that was
        // requested.
        failure: (error) => new GetChecklisteAbarbeiterRollenAdminFehlerAction(error, checkliste_id, optPayload),
      }),
    ),
  );
}
