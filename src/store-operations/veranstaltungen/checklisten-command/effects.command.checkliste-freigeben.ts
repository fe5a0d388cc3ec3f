// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ChecklistenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_CHECKLISTE_FREIGEBEN,
  type PostChecklisteFreigebenAction,
  PostChecklisteFreigebenErfolgreichAction,
  PostChecklisteFreigebenFehlerAction,
} from './actions.command.checkliste-freigeben';

/**
 * Turns each checklist release request in the store into a call to the command service and maps
 * the outcome to a success or failure action. Injectable because NgRx needs an instance before the
 * effect can run.
 */
@Injectable()
export class VeranstaltungenChecklisteFreigebenEffects {
  readonly ChecklisteFreigeben$ = createEffect(() =>
    storeOperation(
      POST_CHECKLISTE_FREIGEBEN,
      ChecklistenCommandService,
      ({ checklisteFreigebenRequest, optPayload }: PostChecklisteFreigebenAction) => ({
        // Only the request body goes to the service; optPayload stays in the client and is handed
        // on to the outcome action.
        request: (service) => service.postChecklisteFreigeben(checklisteFreigebenRequest),
        success: (payload) =>
          new PostChecklisteFreigebenErfolgreichAction(payload, checklisteFreigebenRequest, optPayload),
        // The same request goes into the failure action, so a reducer can tell which release
        // failed.
        failure: (error) => new PostChecklisteFreigebenFehlerAction(error, checklisteFreigebenRequest, optPayload),
      }),
    ),
  );
}
