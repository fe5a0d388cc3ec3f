// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_IDENTIFIER,
  type GetVeranstaltungIdentifierAction,
  GetVeranstaltungIdentifierErfolgreichAction,
  GetVeranstaltungIdentifierFehlerAction,
} from './actions.query.veranstaltung-identifier';

/**
 * Handles GET_VERANSTALTUNG_IDENTIFIER. The doubled word in the class name is the area followed by
 * the query's own name, as in the other effects of this area.
 */
@Injectable()
export class VeranstaltungenVeranstaltungIdentifierEffects {
  readonly VeranstaltungIdentifier$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_IDENTIFIER,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungIdentifierAction) => ({
        // Only the method is chosen here; the address and format of the request are the client's
        // concern.
        request: (service) => service.getVeranstaltungIdentifier(),
        success: (payload) => new GetVeranstaltungIdentifierErfolgreichAction(payload, optPayload),
        // Keeps the error together with the trigger's context for whoever handles the failure.
        failure: (error) => new GetVeranstaltungIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
