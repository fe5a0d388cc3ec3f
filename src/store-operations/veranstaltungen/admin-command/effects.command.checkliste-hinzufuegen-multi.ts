// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_CHECKLISTE_HINZUFUEGEN_MULTI,
  type PostChecklisteHinzufuegenMultiAction,
  PostChecklisteHinzufuegenMultiErfolgreichAction,
  PostChecklisteHinzufuegenMultiFehlerAction,
} from './actions.command.checkliste-hinzufuegen-multi';

/**
 * Sends a multiple addition as a single call. The request is not split up here, so success and
 * failure each speak for the whole checklisteHinzufuegenMultiRequest.
 */
@Injectable()
export class VeranstaltungenChecklisteHinzufuegenMultiEffects {
  readonly ChecklisteHinzufuegenMulti$ = createEffect(() =>
    storeOperation(
      POST_CHECKLISTE_HINZUFUEGEN_MULTI,
      AdminCommandService,
      ({ checklisteHinzufuegenMultiRequest, optPayload }: PostChecklisteHinzufuegenMultiAction) => ({
        request: (service) => service.postChecklisteHinzufuegenMulti(checklisteHinzufuegenMultiRequest),
        // Returns the action instead of dispatching it; dispatching is left to the effect stream.
        success: (payload) =>
          new PostChecklisteHinzufuegenMultiErfolgreichAction(payload, checklisteHinzufuegenMultiRequest, optPayload),
        // One error stands for the entire request, and this mapping does not say which part of it
        // caused the failure.
        failure: (error) =>
          new PostChecklisteHinzufuegenMultiFehlerAction(error, checklisteHinzufuegenMultiRequest, optPayload),
      }),
    ),
  );
}
