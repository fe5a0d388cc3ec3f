// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_BILD_ENTFERNEN,
  type PostAufgabeBildEntfernenAction,
  PostAufgabeBildEntfernenErfolgreichAction,
  PostAufgabeBildEntfernenFehlerAction,
} from './actions.command.aufgabe-bild-entfernen';

/**
 * Links the start action for removing an image to the service call and to the two possible outcome
 * actions. The action class is imported as a type only, because matching is done on the constant
 * string.
 */
@Injectable()
export class VeranstaltungenAufgabeBildEntfernenEffects {
  readonly AufgabeBildEntfernen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_BILD_ENTFERNEN,
      AufgabenCommandService,
      ({ aufgabeBildRequest, optPayload }: PostAufgabeBildEntfernenAction) => ({
        request: (service) => service.postAufgabeBildEntfernen(aufgabeBildRequest),
        // Passes the original aufgabeBildRequest along, as payload is the service's reply and need
        // not name the image.
        success: (payload) => new PostAufgabeBildEntfernenErfolgreichAction(payload, aufgabeBildRequest, optPayload),
        failure: (error) => new PostAufgabeBildEntfernenFehlerAction(error, aufgabeBildRequest, optPayload),
      }),
    ),
  );
}
