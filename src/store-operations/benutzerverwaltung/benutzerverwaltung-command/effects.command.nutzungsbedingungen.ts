// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_NUTZUNGSBEDINGUNGEN,
  type PostNutzungsbedingungenAction,
  PostNutzungsbedingungenErfolgreichAction,
  PostNutzungsbedingungenFehlerAction,
} from './actions.command.nutzungsbedingungen';

/**
 * Sends the request from the Nutzungsbedingungen trigger action through
 * BenutzerverwaltungCommandService and turns the outcome into a success or failure action. Both
 * result actions receive the request and optPayload of the trigger that caused them.
 */
@Injectable()
export class BenutzerverwaltungNutzungsbedingungenEffects {
  /**
   * createEffect calls its factory while the instance is being constructed, so the stream exists
   * as soon as the class has been created.
   */
  readonly Nutzungsbedingungen$ = createEffect(() =>
    storeOperation(
      POST_NUTZUNGSBEDINGUNGEN,
      BenutzerverwaltungCommandService,
      ({ benutzerNutzungsBedingungenRequest, optPayload }: PostNutzungsbedingungenAction) => ({
        request: (service) => service.postNutzungsbedingungen(benutzerNutzungsBedingungenRequest),
        success: (payload) =>
          new PostNutzungsbedingungenErfolgreichAction(payload, benutzerNutzungsBedingungenRequest, optPayload),
        failure: (error) =>
          new PostNutzungsbedingungenFehlerAction(error, benutzerNutzungsBedingungenRequest, optPayload),
      }),
    ),
  );
}
