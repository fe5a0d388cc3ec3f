// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN,
  type PostPruefchecklisteReihenfolgeSetzenAction,
  PostPruefchecklisteReihenfolgeSetzenErfolgreichAction,
  PostPruefchecklisteReihenfolgeSetzenFehlerAction,
} from './actions.command.pruefcheckliste-reihenfolge-setzen';

/**
 * Links the PruefchecklisteReihenfolgeSetzen start action to its service call through
 * storeOperation and turns the response or error into an outcome action that repeats the request.
 */
@Injectable()
export class QschecksPruefchecklisteReihenfolgeSetzenEffects {
  readonly PruefchecklisteReihenfolgeSetzen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN,
      AdminCommandService,
      ({ pruefchecklisteReihenfolgeRequest, optPayload }: PostPruefchecklisteReihenfolgeSetzenAction) => ({
        // Sends the request exactly as the start action holds it; nothing here checks or completes
        // the order.
        request: (service) => service.postPruefchecklisteReihenfolgeSetzen(pruefchecklisteReihenfolgeRequest),
        success: (payload) =>
          new PostPruefchecklisteReihenfolgeSetzenErfolgreichAction(
            payload,
            pruefchecklisteReihenfolgeRequest,
            optPayload,
          ),
        // The failure action repeats the requested order, which a reducer can compare with its
        // state after an error.
        failure: (error) =>
          new PostPruefchecklisteReihenfolgeSetzenFehlerAction(error, pruefchecklisteReihenfolgeRequest, optPayload),
      }),
    ),
  );
}
