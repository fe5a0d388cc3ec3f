// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN,
  type PostAufgabenBenutzerBerechtigungenEntfernenAction,
  PostAufgabenBenutzerBerechtigungenEntfernenErfolgreichAction,
  PostAufgabenBenutzerBerechtigungenEntfernenFehlerAction,
} from './actions.command.aufgaben-benutzer-berechtigungen-entfernen';

/**
 * Runs the removal of user permissions as one request for the whole aufgabenBenutzerIdsRequest, so
 * there is one success or one failure and no outcome per user at this level. The stream is created
 * when the class is constructed and works once NgRx has registered it.
 */
@Injectable()
export class VeranstaltungenAufgabenBenutzerBerechtigungenEntfernenEffects {
  readonly AufgabenBenutzerBerechtigungenEntfernen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN,
      AdminCommandService,
      ({ aufgabenBenutzerIdsRequest, optPayload }: PostAufgabenBenutzerBerechtigungenEntfernenAction) => ({
        // The service instance comes in as an argument; the class passed above just says which
        // service is wanted.
        request: (service) => service.postAufgabenBenutzerBerechtigungenEntfernen(aufgabenBenutzerIdsRequest),
        // Hands back the ids that were sent, so a reducer can tell which permissions to drop.
        success: (payload) =>
          new PostAufgabenBenutzerBerechtigungenEntfernenErfolgreichAction(
            payload,
            aufgabenBenutzerIdsRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostAufgabenBenutzerBerechtigungenEntfernenFehlerAction(error, aufgabenBenutzerIdsRequest, optPayload),
      }),
    ),
  );
}
