// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_CHECKLISTE_LESE_ROLLEN_ADMIN,
  type GetChecklisteLeseRollenAdminAction,
  GetChecklisteLeseRollenAdminErfolgreichAction,
  GetChecklisteLeseRollenAdminFehlerAction,
} from './actions.query.checkliste-lese-rollen-admin';

/**
 * Runs the admin query for the Lese roles of a Checkliste, passing its checkliste_id to the
 * service and on to the success or failure action.
 */
@Injectable()
export class VeranstaltungenChecklisteLeseRollenAdminEffects {
  /**
   * The property is public because NgRx finds effects by looking through the instance for fields
   * made with createEffect; its name is not used for matching actions.
   */
  readonly ChecklisteLeseRollenAdmin$ = createEffect(() =>
    storeOperation(
      GET_CHECKLISTE_LESE_ROLLEN_ADMIN,
      AdminQueryService,
      ({ checkliste_id, optPayload }: GetChecklisteLeseRollenAdminAction) => ({
        request: (service) => service.getChecklisteLeseRollenAdmin(checkliste_id),
        success: (payload) => new GetChecklisteLeseRollenAdminErfolgreichAction(payload, checkliste_id, optPayload),
        failure: (error) => new GetChecklisteLeseRollenAdminFehlerAction(error, checkliste_id, optPayload),
      }),
    ),
  );
}
