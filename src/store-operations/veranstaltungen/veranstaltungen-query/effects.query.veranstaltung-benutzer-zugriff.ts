// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_BENUTZER_ZUGRIFF,
  type GetVeranstaltungBenutzerZugriffAction,
  GetVeranstaltungBenutzerZugriffErfolgreichAction,
  GetVeranstaltungBenutzerZugriffFehlerAction,
} from './actions.query.veranstaltung-benutzer-zugriff';

/**
 * Connects the Benutzer-Zugriff load action to its service call and turns the outcome into a
 * success or failure action. The class has no providedIn, so it must be registered with NgRx
 * effects before its effect can run.
 */
@Injectable()
export class VeranstaltungenVeranstaltungBenutzerZugriffEffects {
  readonly VeranstaltungBenutzerZugriff$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_BENUTZER_ZUGRIFF,
      VeranstaltungenQueryService,
      ({ optPayload }: GetVeranstaltungBenutzerZugriffAction) => ({
        // The call takes no arguments; optPayload stays on the client and is passed only to the
        // result actions below.
        request: (service) => service.getVeranstaltungBenutzerZugriff(),
        success: (payload) => new GetVeranstaltungBenutzerZugriffErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungBenutzerZugriffFehlerAction(error, optPayload),
      }),
    ),
  );
}
