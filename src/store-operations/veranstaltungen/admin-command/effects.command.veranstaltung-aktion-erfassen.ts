// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_AKTION_ERFASSEN,
  type PostVeranstaltungAktionErfassenAction,
  PostVeranstaltungAktionErfassenErfolgreichAction,
  PostVeranstaltungAktionErfassenFehlerAction,
} from './actions.command.veranstaltung-aktion-erfassen';

/**
 * Connects the recording command to its outcome actions. Without registration in NgRx effects the
 * trigger still reaches the reducers, but no call is made.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAktionErfassenEffects {
  readonly VeranstaltungAktionErfassen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_AKTION_ERFASSEN,
      AdminCommandService,
      ({ veranstaltungAktionErfassenRequest, optPayload }: PostVeranstaltungAktionErfassenAction) => ({
        // Uses the service given to the callback, so this class needs no constructor injection of
        // its own.
        request: (service) => service.postVeranstaltungAktionErfassen(veranstaltungAktionErfassenRequest),
        // The new entry's data as returned, if any, is in payload; the request shows what was
        // submitted.
        success: (payload) =>
          new PostVeranstaltungAktionErfassenErfolgreichAction(payload, veranstaltungAktionErfassenRequest, optPayload),
        failure: (error) =>
          new PostVeranstaltungAktionErfassenFehlerAction(error, veranstaltungAktionErfassenRequest, optPayload),
      }),
    ),
  );
}
