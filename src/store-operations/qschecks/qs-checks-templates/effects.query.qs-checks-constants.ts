// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { QsChecksTemplatesService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_QS_CHECKS_CONSTANTS,
  type GetQsChecksConstantsAction,
  GetQsChecksConstantsErfolgreichAction,
  GetQsChecksConstantsFehlerAction,
} from './actions.query.qs-checks-constants';

/**
 * Answers the GET_QS_CHECKS_CONSTANTS action by calling getQsChecksConstants and creating a
 * success or error action from the outcome.
 */
@Injectable()
export class QschecksQsChecksConstantsEffects {
  readonly QsChecksConstants$ = createEffect(() =>
    storeOperation(GET_QS_CHECKS_CONSTANTS, QsChecksTemplatesService, ({ optPayload }: GetQsChecksConstantsAction) => ({
      request: (service) => service.getQsChecksConstants(),
      // With no request parameters to repeat, optPayload is the one value that links this answer
      // to the action that started it.
      success: (payload) => new GetQsChecksConstantsErfolgreichAction(payload, optPayload),
      failure: (error) => new GetQsChecksConstantsFehlerAction(error, optPayload),
    })),
  );
}
