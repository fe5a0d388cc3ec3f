// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_BENUTZER,
  type GetRolleBenutzerAction,
  GetRolleBenutzerErfolgreichAction,
  GetRolleBenutzerFehlerAction,
} from './actions.query.rolle-benutzer';

/**
 * Connects the action for loading a role's users with its query call. The rolle_id from the action
 * selects the role in the request and is then repeated in either result action, together with
 * optPayload, so that reducers know which role the answer concerns.
 */
@Injectable()
export class BenutzerverwaltungRolleBenutzerEffects {
  readonly RolleBenutzer$ = createEffect(() =>
    storeOperation(GET_ROLLE_BENUTZER, RollenQueryService, ({ rolle_id, optPayload }: GetRolleBenutzerAction) => ({
      request: (service) => service.getRolleBenutzer(rolle_id),
      success: (payload) => new GetRolleBenutzerErfolgreichAction(payload, rolle_id, optPayload),
      failure: (error) => new GetRolleBenutzerFehlerAction(error, rolle_id, optPayload),
    })),
  );
}
