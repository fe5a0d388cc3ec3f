// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { QsChecksTemplatesService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_QS_CHECKS_ENTITY_TYPES,
  type GetQsChecksEntityTypesAction,
  GetQsChecksEntityTypesErfolgreichAction,
  GetQsChecksEntityTypesFehlerAction,
} from './actions.query.qs-checks-entity-types';

/**
 * Answers the GET_QS_CHECKS_ENTITY_TYPES action by calling getQsChecksEntityTypes and creating a
 * success or error action from the outcome.
 */
@Injectable()
export class QschecksQsChecksEntityTypesEffects {
  readonly QsChecksEntityTypes$ = createEffect(() =>
    storeOperation(
      GET_QS_CHECKS_ENTITY_TYPES,
      QsChecksTemplatesService,
      ({ optPayload }: GetQsChecksEntityTypesAction) => ({
        request: (service) => service.getQsChecksEntityTypes(),
        success: (payload) => new GetQsChecksEntityTypesErfolgreichAction(payload, optPayload),
        // The error becomes the payload of an ordinary action, so a reducer can react to a failed
        // load in the same way as to a result.
        failure: (error) => new GetQsChecksEntityTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
