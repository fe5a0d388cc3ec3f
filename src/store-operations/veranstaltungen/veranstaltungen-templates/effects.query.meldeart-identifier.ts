// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_MELDEART_IDENTIFIER,
  type GetMeldeartIdentifierAction,
  GetMeldeartIdentifierErfolgreichAction,
  GetMeldeartIdentifierFehlerAction,
} from './actions.query.meldeart-identifier';

/**
 * Fetches the Meldeart identifiers when asked by an action; the effect itself stores nothing and
 * hands the answer to the success action.
 */
@Injectable()
export class VeranstaltungenMeldeartIdentifierEffects {
  readonly MeldeartIdentifier$ = createEffect(() =>
    storeOperation(
      GET_MELDEART_IDENTIFIER,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetMeldeartIdentifierAction) => ({
        // Without parameters, the request cannot be narrowed by what the action carries.
        request: (service) => service.getMeldeartIdentifier(),
        success: (payload) => new GetMeldeartIdentifierErfolgreichAction(payload, optPayload),
        // Success and failure close over the same optPayload, so both refer to the same trigger.
        failure: (error) => new GetMeldeartIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
