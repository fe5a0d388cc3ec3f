// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFAUFGABE_ENTFERNEN,
  type PostPruefaufgabeEntfernenAction,
  PostPruefaufgabeEntfernenErfolgreichAction,
  PostPruefaufgabeEntfernenFehlerAction,
} from './actions.command.pruefaufgabe-entfernen';

/**
 * Ties the PruefaufgabeEntfernen start action to its service call through storeOperation, and
 * wraps the response or the error in an action that also carries the request.
 */
@Injectable()
export class QschecksPruefaufgabeEntfernenEffects {
  /**
   * createEffect is used with its default of dispatching, so the actions this stream emits go back
   * to the store.
   */
  readonly PruefaufgabeEntfernen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFAUFGABE_ENTFERNEN,
      AdminCommandService,
      ({ pruefaufgabeRequest, optPayload }: PostPruefaufgabeEntfernenAction) => ({
        request: (service) => service.postPruefaufgabeEntfernen(pruefaufgabeRequest),
        success: (payload) => new PostPruefaufgabeEntfernenErfolgreichAction(payload, pruefaufgabeRequest, optPayload),
        failure: (error) => new PostPruefaufgabeEntfernenFehlerAction(error, pruefaufgabeRequest, optPayload),
      }),
    ),
  );
}
