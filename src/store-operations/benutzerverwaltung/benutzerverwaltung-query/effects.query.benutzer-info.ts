// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZER_INFO,
  type GetBenutzerInfoAction,
  GetBenutzerInfoErfolgreichAction,
  GetBenutzerInfoFehlerAction,
} from './actions.query.benutzer-info';

/**
 * Calls getBenutzerInfo when the trigger action arrives and wraps the result in a success or
 * failure action. The service call has no arguments, so optPayload is the one value passed from
 * the trigger to the outcome.
 */
@Injectable()
export class BenutzerverwaltungBenutzerInfoEffects {
  readonly BenutzerInfo$ = createEffect(() =>
    storeOperation(GET_BENUTZER_INFO, BenutzerverwaltungQueryService, ({ optPayload }: GetBenutzerInfoAction) => ({
      request: (service) => service.getBenutzerInfo(),
      success: (payload) => new GetBenutzerInfoErfolgreichAction(payload, optPayload),
      failure: (error) => new GetBenutzerInfoFehlerAction(error, optPayload),
    })),
  );
}
