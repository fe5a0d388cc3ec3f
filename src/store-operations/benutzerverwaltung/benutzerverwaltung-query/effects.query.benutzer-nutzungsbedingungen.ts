// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZER_NUTZUNGSBEDINGUNGEN,
  type GetBenutzerNutzungsbedingungenAction,
  GetBenutzerNutzungsbedingungenErfolgreichAction,
  GetBenutzerNutzungsbedingungenFehlerAction,
} from './actions.query.benutzer-nutzungsbedingungen';

/**
 * Calls getBenutzerNutzungsbedingungen for the trigger action and turns the outcome into a success
 * or failure action. The query has no arguments, so the trigger contributes just its optPayload.
 */
@Injectable()
export class BenutzerverwaltungBenutzerNutzungsbedingungenEffects {
  readonly BenutzerNutzungsbedingungen$ = createEffect(() =>
    storeOperation(
      GET_BENUTZER_NUTZUNGSBEDINGUNGEN,
      BenutzerverwaltungQueryService,
      ({ optPayload }: GetBenutzerNutzungsbedingungenAction) => ({
        request: (service) => service.getBenutzerNutzungsbedingungen(),
        success: (payload) => new GetBenutzerNutzungsbedingungenErfolgreichAction(payload, optPayload),
        // Handing on optPayload lets the code that started the load recognise its own failure, as
        // the error is the only other field.
        failure: (error) => new GetBenutzerNutzungsbedingungenFehlerAction(error, optPayload),
      }),
    ),
  );
}
