// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungTemplatesService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_IDENTIFIER,
  type GetRolleIdentifierAction,
  GetRolleIdentifierErfolgreichAction,
  GetRolleIdentifierFehlerAction,
} from './actions.query.rolle-identifier';

/**
 * Connects the RolleIdentifier query to the store, with storeOperation receiving the trigger type,
 * the service class and the callback that maps a trigger to its request and result actions.
 */
@Injectable()
export class BenutzerverwaltungRolleIdentifierEffects {
  /**
   * The trigger's class is imported as a type only; at runtime the match rests on the
   * GET_ROLLE_IDENTIFIER string.
   */
  readonly RolleIdentifier$ = createEffect(() =>
    storeOperation(
      GET_ROLLE_IDENTIFIER,
      BenutzerverwaltungTemplatesService,
      ({ optPayload }: GetRolleIdentifierAction) => ({
        request: (service) => service.getRolleIdentifier(),
        success: (payload) => new GetRolleIdentifierErfolgreichAction(payload, optPayload),
        failure: (error) => new GetRolleIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
