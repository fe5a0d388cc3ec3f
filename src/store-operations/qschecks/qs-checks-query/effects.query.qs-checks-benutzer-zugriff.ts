// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { QsChecksQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_QS_CHECKS_BENUTZER_ZUGRIFF,
  type GetQsChecksBenutzerZugriffAction,
  GetQsChecksBenutzerZugriffErfolgreichAction,
  GetQsChecksBenutzerZugriffFehlerAction,
} from './actions.query.qs-checks-benutzer-zugriff';

/**
 * Links the GET_QS_CHECKS_BENUTZER_ZUGRIFF action to a client call without parameters and passes
 * its result or error back as an action.
 */
@Injectable()
export class QschecksQsChecksBenutzerZugriffEffects {
  readonly QsChecksBenutzerZugriff$ = createEffect(() =>
    storeOperation(
      GET_QS_CHECKS_BENUTZER_ZUGRIFF,
      QsChecksQueryService,
      ({ optPayload }: GetQsChecksBenutzerZugriffAction) => ({
        // The start action holds no id to send; optPayload stays on the client and is merely
        // handed through to the outcome actions, where the sender can recognise it.
        request: (service) => service.getQsChecksBenutzerZugriff(),
        success: (payload) => new GetQsChecksBenutzerZugriffErfolgreichAction(payload, optPayload),
        failure: (error) => new GetQsChecksBenutzerZugriffFehlerAction(error, optPayload),
      }),
    ),
  );
}
