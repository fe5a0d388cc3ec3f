// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_BILD_ENTFERNEN,
  type PostAufgabeBildEntfernenAction,
  PostAufgabeBildEntfernenErfolgreichAction,
  PostAufgabeBildEntfernenFehlerAction,
} from './actions.command.aufgabe-bild-entfernen';

/**
 * Links the POST_AUFGABE_BILD_ENTFERNEN action to postAufgabeBildEntfernen on the command service
 * and maps the response or the error to the matching result action.
 */
@Injectable()
export class QschecksAufgabeBildEntfernenEffects {
  readonly AufgabeBildEntfernen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_BILD_ENTFERNEN,
      PrueflaufCommandService,
      ({ prueflaufAufgabeBildRequest, optPayload }: PostAufgabeBildEntfernenAction) => ({
        // The request object goes out unchanged, while optPayload stays on the client.
        request: (service) => service.postAufgabeBildEntfernen(prueflaufAufgabeBildRequest),
        success: (payload) =>
          new PostAufgabeBildEntfernenErfolgreichAction(payload, prueflaufAufgabeBildRequest, optPayload),
        // Repeating the request here lets a reducer tell which removal failed, since the error
        // alone need not say so.
        failure: (error) => new PostAufgabeBildEntfernenFehlerAction(error, prueflaufAufgabeBildRequest, optPayload),
      }),
    ),
  );
}
