// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGEN,
  type GetMitteilungenAction,
  GetMitteilungenErfolgreichAction,
  GetMitteilungenFehlerAction,
} from './actions.query.mitteilungen';

/**
 * Links GET_MITTEILUNGEN to the service call of the same name and maps its outcome to a success or
 * failure action, both carrying the korrelation_id and optPayload of the trigger.
 */
@Injectable()
export class KommunikationMitteilungenEffects {
  /**
   * createEffect marks this field for NgRx, which subscribes to it once the class is registered as
   * an effects class.
   */
  readonly Mitteilungen$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGEN,
      MitteilungenQueryService,
      ({ korrelation_id, optPayload }: GetMitteilungenAction) => ({
        request: (service) => service.getMitteilungen(korrelation_id),
        success: (payload) => new GetMitteilungenErfolgreichAction(payload, korrelation_id, optPayload),
        failure: (error) => new GetMitteilungenFehlerAction(error, korrelation_id, optPayload),
      }),
    ),
  );
}
