// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFCHECKLISTE_KOPIEREN,
  type PostPruefchecklisteKopierenAction,
  PostPruefchecklisteKopierenErfolgreichAction,
  PostPruefchecklisteKopierenFehlerAction,
} from './actions.command.pruefcheckliste-kopieren';

/**
 * Sets up the PruefchecklisteKopieren call as an effect, with storeOperation given the start type,
 * the service class and the handlers for request, success and failure.
 */
@Injectable()
export class QschecksPruefchecklisteKopierenEffects {
  readonly PruefchecklisteKopieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFCHECKLISTE_KOPIEREN,
      AdminCommandService,
      ({ pruefchecklisteRequest, optPayload }: PostPruefchecklisteKopierenAction) => ({
        // The service arrives as an argument typed by the class passed above, so this class needs
        // no constructor injection of its own.
        request: (service) => service.postPruefchecklisteKopieren(pruefchecklisteRequest),
        success: (payload) =>
          new PostPruefchecklisteKopierenErfolgreichAction(payload, pruefchecklisteRequest, optPayload),
        failure: (error) => new PostPruefchecklisteKopierenFehlerAction(error, pruefchecklisteRequest, optPayload),
      }),
    ),
  );
}
