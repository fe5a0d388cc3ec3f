// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_KORRIGIEREN,
  type PostAufgabeKorrigierenAction,
  PostAufgabeKorrigierenErfolgreichAction,
  PostAufgabeKorrigierenFehlerAction,
} from './actions.command.aufgabe-korrigieren';

/**
 * Sends a correction through ControllingCommandService, not through the query service used for
 * loading. Each matching action leads to a write request, so dispatching it twice asks for the
 * correction twice.
 */
@Injectable()
export class QschecksAufgabeKorrigierenEffects {
  readonly AufgabeKorrigieren$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_KORRIGIEREN,
      ControllingCommandService,
      ({ prueflaufAufgabeAntwortRequest, optPayload }: PostAufgabeKorrigierenAction) => ({
        // The request body is the object from the action, passed on without a copy or a check
        // here.
        request: (service) => service.postAufgabeKorrigieren(prueflaufAufgabeAntwortRequest),
        success: (payload) =>
          new PostAufgabeKorrigierenErfolgreichAction(payload, prueflaufAufgabeAntwortRequest, optPayload),
        // Returns the same body with the error, which gives the receiver what it needs for another
        // attempt.
        failure: (error) => new PostAufgabeKorrigierenFehlerAction(error, prueflaufAufgabeAntwortRequest, optPayload),
      }),
    ),
  );
}
