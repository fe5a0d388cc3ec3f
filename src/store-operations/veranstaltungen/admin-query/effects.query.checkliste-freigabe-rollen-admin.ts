// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN,
  type GetChecklisteFreigabeRollenAdminAction,
  GetChecklisteFreigabeRollenAdminErfolgreichAction,
  GetChecklisteFreigabeRollenAdminFehlerAction,
} from './actions.query.checkliste-freigabe-rollen-admin';

/**
 * Runs the admin query for the Freigabe roles of a Checkliste and maps its outcome to store
 * actions. The three callbacks share the checkliste_id of the triggering action.
 */
@Injectable()
export class VeranstaltungenChecklisteFreigabeRollenAdminEffects {
  /**
   * The emitted actions must have a different type from the one listened for; emitting the request
   * type again would start the query in an endless loop.
   */
  readonly ChecklisteFreigabeRollenAdmin$ = createEffect(() =>
    storeOperation(
      GET_CHECKLISTE_FREIGABE_ROLLEN_ADMIN,
      AdminQueryService,
      ({ checkliste_id, optPayload }: GetChecklisteFreigabeRollenAdminAction) => ({
        request: (service) => service.getChecklisteFreigabeRollenAdmin(checkliste_id),
        success: (payload) => new GetChecklisteFreigabeRollenAdminErfolgreichAction(payload, checkliste_id, optPayload),
        failure: (error) => new GetChecklisteFreigabeRollenAdminFehlerAction(error, checkliste_id, optPayload),
      }),
    ),
  );
}
