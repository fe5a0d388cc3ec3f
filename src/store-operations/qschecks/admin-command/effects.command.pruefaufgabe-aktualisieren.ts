// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFAUFGABE_AKTUALISIEREN,
  type PostPruefaufgabeAktualisierenAction,
  PostPruefaufgabeAktualisierenErfolgreichAction,
  PostPruefaufgabeAktualisierenFehlerAction,
} from './actions.command.pruefaufgabe-aktualisieren';

/**
 * Describes the PruefaufgabeAktualisieren call to storeOperation: which action type starts it,
 * which service performs it, and how the response or error becomes the matching outcome action.
 */
@Injectable()
export class QschecksPruefaufgabeAktualisierenEffects {
  /**
   * The listed type constant and the annotated action class must belong together, because the
   * callback destructures fields that exist under that name on this action.
   */
  readonly PruefaufgabeAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFAUFGABE_AKTUALISIEREN,
      AdminCommandService,
      ({ pruefaufgabeModelRequest, optPayload }: PostPruefaufgabeAktualisierenAction) => ({
        request: (service) => service.postPruefaufgabeAktualisieren(pruefaufgabeModelRequest),
        success: (payload) =>
          new PostPruefaufgabeAktualisierenErfolgreichAction(payload, pruefaufgabeModelRequest, optPayload),
        failure: (error) => new PostPruefaufgabeAktualisierenFehlerAction(error, pruefaufgabeModelRequest, optPayload),
      }),
    ),
  );
}
