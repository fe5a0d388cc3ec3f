// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_IDENTIFIER,
  type GetRolleIdentifierAction,
  GetRolleIdentifierErfolgreichAction,
  GetRolleIdentifierFehlerAction,
} from './actions.query.rolle-identifier';

/**
 * Maps the Rolle identifier query to a request and its outcomes. The trigger's type differs from
 * those of the result actions built here.
 */
@Injectable()
export class VeranstaltungenRolleIdentifierEffects {
  readonly RolleIdentifier$ = createEffect(() =>
    storeOperation(
      GET_ROLLE_IDENTIFIER,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetRolleIdentifierAction) => ({
        // Runs with the service instance that storeOperation supplies; this class injects none
        // itself.
        request: (service) => service.getRolleIdentifier(),
        success: (payload) => new GetRolleIdentifierErfolgreichAction(payload, optPayload),
        // Error first, in the place where success has its answer.
        failure: (error) => new GetRolleIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
