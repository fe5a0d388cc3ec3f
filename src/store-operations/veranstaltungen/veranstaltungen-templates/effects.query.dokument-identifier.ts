// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_DOKUMENT_IDENTIFIER,
  type GetDokumentIdentifierAction,
  GetDokumentIdentifierErfolgreichAction,
  GetDokumentIdentifierFehlerAction,
} from './actions.query.dokument-identifier';

/**
 * Connects the store to the Dokument identifier request; the class keeps no state, and what a
 * result needs comes from the action or the answer.
 */
@Injectable()
export class VeranstaltungenDokumentIdentifierEffects {
  readonly DokumentIdentifier$ = createEffect(() =>
    storeOperation(
      GET_DOKUMENT_IDENTIFIER,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetDokumentIdentifierAction) => ({
        // The request is wrapped in a function, so building this description does not call the
        // service yet.
        request: (service) => service.getDokumentIdentifier(),
        success: (payload) => new GetDokumentIdentifierErfolgreichAction(payload, optPayload),
        // Keeps optPayload, so a failed request can be matched to its trigger too.
        failure: (error) => new GetDokumentIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
