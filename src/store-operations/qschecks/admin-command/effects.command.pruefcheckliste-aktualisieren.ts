// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFCHECKLISTE_AKTUALISIEREN,
  type PostPruefchecklisteAktualisierenAction,
  PostPruefchecklisteAktualisierenErfolgreichAction,
  PostPruefchecklisteAktualisierenFehlerAction,
} from './actions.command.pruefcheckliste-aktualisieren';

/**
 * Binds the PruefchecklisteAktualisieren start action to the AdminCommandService method of that
 * name and reports the result as a success or failure action, using storeOperation for the flow.
 */
@Injectable()
export class QschecksPruefchecklisteAktualisierenEffects {
  readonly PruefchecklisteAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFCHECKLISTE_AKTUALISIEREN,
      AdminCommandService,
      ({ pruefchecklisteModelRequest, optPayload }: PostPruefchecklisteAktualisierenAction) => ({
        request: (service) => service.postPruefchecklisteAktualisieren(pruefchecklisteModelRequest),
        success: (payload) =>
          new PostPruefchecklisteAktualisierenErfolgreichAction(payload, pruefchecklisteModelRequest, optPayload),
        // The error goes in as the first argument and the request as the second, matching the
        // constructor order shared with the success action.
        failure: (error) =>
          new PostPruefchecklisteAktualisierenFehlerAction(error, pruefchecklisteModelRequest, optPayload),
      }),
    ),
  );
}
