// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN,
  type PostFunkprotokollEintragErfassenAction,
  PostFunkprotokollEintragErfassenErfolgreichAction,
  PostFunkprotokollEintragErfassenFehlerAction,
} from './actions.command.funkprotokoll-eintrag-erfassen';

/**
 * Connects the Funkprotokoll-Eintrag erfassen trigger with the command service and maps the reply
 * back to an action. The request goes to the service untouched, while optPayload skips the service
 * and reappears in the result. Needs registration with the ngrx effects to take part.
 */
@Injectable()
export class VeranstaltungenFunkprotokollEintragErfassenEffects {
  readonly FunkprotokollEintragErfassen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN,
      FunkprotokollCommandService,
      ({ funkprotokollEintragRequest, optPayload }: PostFunkprotokollEintragErfassenAction) => ({
        request: (service) => service.postFunkprotokollEintragErfassen(funkprotokollEintragRequest),
        success: (payload) =>
          new PostFunkprotokollEintragErfassenErfolgreichAction(payload, funkprotokollEintragRequest, optPayload),
        // Turns the error into an ordinary action, so reducers learn of the failure along with the
        // entry that was not recorded.
        failure: (error) =>
          new PostFunkprotokollEintragErfassenFehlerAction(error, funkprotokollEintragRequest, optPayload),
      }),
    ),
  );
}
