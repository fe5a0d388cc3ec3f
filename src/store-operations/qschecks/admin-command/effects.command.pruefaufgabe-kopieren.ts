// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFAUFGABE_KOPIEREN,
  type PostPruefaufgabeKopierenAction,
  PostPruefaufgabeKopierenErfolgreichAction,
  PostPruefaufgabeKopierenFehlerAction,
} from './actions.command.pruefaufgabe-kopieren';

/**
 * Maps the PruefaufgabeKopieren start action to the service request and its result to a success or
 * failure action, with storeOperation driving the three handlers.
 */
@Injectable()
export class QschecksPruefaufgabeKopierenEffects {
  /**
   * The effect needs its class registered with NgRx effects; without that, the start action
   * reaches reducers but no request follows.
   */
  readonly PruefaufgabeKopieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFAUFGABE_KOPIEREN,
      AdminCommandService,
      ({ pruefaufgabeRequest, optPayload }: PostPruefaufgabeKopierenAction) => ({
        request: (service) => service.postPruefaufgabeKopieren(pruefaufgabeRequest),
        success: (payload) => new PostPruefaufgabeKopierenErfolgreichAction(payload, pruefaufgabeRequest, optPayload),
        failure: (error) => new PostPruefaufgabeKopierenFehlerAction(error, pruefaufgabeRequest, optPayload),
      }),
    ),
  );
}
