// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_BENUTZER_TOTAL,
  type GetRolleBenutzerTotalAction,
  GetRolleBenutzerTotalErfolgreichAction,
  GetRolleBenutzerTotalFehlerAction,
} from './actions.query.rolle-benutzer-total';

/**
 * Connects the action for loading the user total with its query call. The request has no input, so
 * optPayload is the only value taken from the action, and it is handed on to the success or
 * failure action. Without it, callers could not link a result to its start.
 */
@Injectable()
export class BenutzerverwaltungRolleBenutzerTotalEffects {
  readonly RolleBenutzerTotal$ = createEffect(() =>
    storeOperation(GET_ROLLE_BENUTZER_TOTAL, RollenQueryService, ({ optPayload }: GetRolleBenutzerTotalAction) => ({
      request: (service) => service.getRolleBenutzerTotal(),
      success: (payload) => new GetRolleBenutzerTotalErfolgreichAction(payload, optPayload),
      failure: (error) => new GetRolleBenutzerTotalFehlerAction(error, optPayload),
    })),
  );
}
