// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGEN_GESENDET,
  type GetMitteilungenGesendetAction,
  GetMitteilungenGesendetErfolgreichAction,
  GetMitteilungenGesendetFehlerAction,
} from './actions.query.mitteilungen-gesendet';

/**
 * Answers GET_MITTEILUNGEN_GESENDET by calling MitteilungenQueryService and wrapping the response
 * or the error in a result action. The triggering action supplies korrelation_id and optPayload,
 * and both pass unchanged into either result.
 */
@Injectable()
export class KommunikationMitteilungenGesendetEffects {
  readonly MitteilungenGesendet$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGEN_GESENDET,
      MitteilungenQueryService,
      ({ korrelation_id, optPayload }: GetMitteilungenGesendetAction) => ({
        // Only korrelation_id goes to the service; optPayload stays on the client and reappears in
        // the result action.
        request: (service) => service.getMitteilungenGesendet(korrelation_id),
        success: (payload) => new GetMitteilungenGesendetErfolgreichAction(payload, korrelation_id, optPayload),
        failure: (error) => new GetMitteilungenGesendetFehlerAction(error, korrelation_id, optPayload),
      }),
    ),
  );
}
