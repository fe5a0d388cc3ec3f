// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_BENUTZER_VOM_DIENST_BEFREIEN,
  type PostBenutzerVomDienstBefreienAction,
  PostBenutzerVomDienstBefreienErfolgreichAction,
  PostBenutzerVomDienstBefreienFehlerAction,
} from './actions.command.benutzer-vom-dienst-befreien';

/**
 * Sends the body of PostBenutzerVomDienstBefreienAction through RollenCommandService and reports
 * the outcome as a new action.
 */
@Injectable()
export class VeranstaltungenBenutzerVomDienstBefreienEffects {
  /**
   * storeOperation receives the service class, not an instance; the instance arrives as the
   * argument of the request callback.
   */
  readonly BenutzerVomDienstBefreien$ = createEffect(() =>
    storeOperation(
      POST_BENUTZER_VOM_DIENST_BEFREIEN,
      RollenCommandService,
      ({ benutzerVomDienstBefreienRequest, optPayload }: PostBenutzerVomDienstBefreienAction) => ({
        request: (service) => service.postBenutzerVomDienstBefreien(benutzerVomDienstBefreienRequest),
        // Adds the request from the triggering action, so a reducer can see what was asked without
        // depending on the unknown payload.
        success: (payload) =>
          new PostBenutzerVomDienstBefreienErfolgreichAction(payload, benutzerVomDienstBefreienRequest, optPayload),
        // The error is wrapped in an action, so reducers can react to it like to any other action.
        failure: (error) =>
          new PostBenutzerVomDienstBefreienFehlerAction(error, benutzerVomDienstBefreienRequest, optPayload),
      }),
    ),
  );
}
