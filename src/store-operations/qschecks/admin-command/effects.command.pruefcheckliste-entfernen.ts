// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFCHECKLISTE_ENTFERNEN,
  type PostPruefchecklisteEntfernenAction,
  PostPruefchecklisteEntfernenErfolgreichAction,
  PostPruefchecklisteEntfernenFehlerAction,
} from './actions.command.pruefcheckliste-entfernen';

/**
 * Supplies storeOperation with the start type, service and handlers for PruefchecklisteEntfernen,
 * so that a response or an error becomes an action holding the original request.
 */
@Injectable()
export class QschecksPruefchecklisteEntfernenEffects {
  readonly PruefchecklisteEntfernen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFCHECKLISTE_ENTFERNEN,
      AdminCommandService,
      ({ pruefchecklisteRequest, optPayload }: PostPruefchecklisteEntfernenAction) => ({
        request: (service) => service.postPruefchecklisteEntfernen(pruefchecklisteRequest),
        // The response is passed through untouched; the removed checklist is identified by the
        // request, which reducers can read from the same action.
        success: (payload) =>
          new PostPruefchecklisteEntfernenErfolgreichAction(payload, pruefchecklisteRequest, optPayload),
        failure: (error) => new PostPruefchecklisteEntfernenFehlerAction(error, pruefchecklisteRequest, optPayload),
      }),
    ),
  );
}
