// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_BEMERKUNG_SETZEN,
  type PostAufgabeBemerkungSetzenAction,
  PostAufgabeBemerkungSetzenErfolgreichAction,
  PostAufgabeBemerkungSetzenFehlerAction,
} from './actions.command.aufgabe-bemerkung-setzen';

/**
 * Turns each PostAufgabeBemerkungSetzenAction into a postAufgabeBemerkungSetzen call and describes
 * its outcome as a success or error action that still carries the original request.
 */
@Injectable()
export class QschecksAufgabeBemerkungSetzenEffects {
  /**
   * createEffect is left at its default, so whatever action the stream emits is dispatched to the
   * store.
   */
  readonly AufgabeBemerkungSetzen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_BEMERKUNG_SETZEN,
      PrueflaufCommandService,
      ({ prueflaufAufgabeBemerkungRequest, optPayload }: PostAufgabeBemerkungSetzenAction) => ({
        // optPayload is not sent to the service; it only travels on to the result action.
        request: (service) => service.postAufgabeBemerkungSetzen(prueflaufAufgabeBemerkungRequest),
        success: (payload) =>
          new PostAufgabeBemerkungSetzenErfolgreichAction(payload, prueflaufAufgabeBemerkungRequest, optPayload),
        failure: (error) =>
          new PostAufgabeBemerkungSetzenFehlerAction(error, prueflaufAufgabeBemerkungRequest, optPayload),
      }),
    ),
  );
}
