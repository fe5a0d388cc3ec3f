// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_CHECKLISTE_IDENTIFIER,
  type GetChecklisteIdentifierAction,
  GetChecklisteIdentifierErfolgreichAction,
  GetChecklisteIdentifierFehlerAction,
} from './actions.query.checkliste-identifier';

/**
 * Describes how a GET_CHECKLISTE_IDENTIFIER action is served: which client is used, which method
 * is called and which action stands for each outcome.
 */
@Injectable()
export class VeranstaltungenChecklisteIdentifierEffects {
  /**
   * The field must stay a public property holding the createEffect result, because NgRx finds
   * effects by looking through the instance's properties.
   */
  readonly ChecklisteIdentifier$ = createEffect(() =>
    storeOperation(
      GET_CHECKLISTE_IDENTIFIER,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetChecklisteIdentifierAction) => ({
        request: (service) => service.getChecklisteIdentifier(),
        // Answer first, then the optPayload of the asking action.
        success: (payload) => new GetChecklisteIdentifierErfolgreichAction(payload, optPayload),
        failure: (error) => new GetChecklisteIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
