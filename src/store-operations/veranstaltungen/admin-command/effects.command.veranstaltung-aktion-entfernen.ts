// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_AKTION_ENTFERNEN,
  type PostVeranstaltungAktionEntfernenAction,
  PostVeranstaltungAktionEntfernenErfolgreichAction,
  PostVeranstaltungAktionEntfernenFehlerAction,
} from './actions.command.veranstaltung-aktion-entfernen';

/**
 * The action class is a type-only import, as it serves just as an annotation and vanishes at
 * runtime, while the two outcome classes are imported as values because they are constructed here.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAktionEntfernenEffects {
  readonly VeranstaltungAktionEntfernen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_AKTION_ENTFERNEN,
      AdminCommandService,
      ({ veranstaltungAktionEntfernenRequest, optPayload }: PostVeranstaltungAktionEntfernenAction) => ({
        // The optPayload is held back from the call and reappears in the outcome.
        request: (service) => service.postVeranstaltungAktionEntfernen(veranstaltungAktionEntfernenRequest),
        success: (payload) =>
          new PostVeranstaltungAktionEntfernenErfolgreichAction(
            payload,
            veranstaltungAktionEntfernenRequest,
            optPayload,
          ),
        // Gives failure handlers the same request and context as success handlers, with the error
        // in place of the result.
        failure: (error) =>
          new PostVeranstaltungAktionEntfernenFehlerAction(error, veranstaltungAktionEntfernenRequest, optPayload),
      }),
    ),
  );
}
