// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGEN_GESENDET_GRUPPIERT,
  type GetMitteilungenGesendetGruppiertAction,
  GetMitteilungenGesendetGruppiertErfolgreichAction,
  GetMitteilungenGesendetGruppiertFehlerAction,
} from './actions.query.mitteilungen-gesendet-gruppiert';

/**
 * Answers GET_MITTEILUNGEN_GESENDET_GRUPPIERT with a call to MitteilungenQueryService and turns
 * the outcome into a new action. storeOperation receives the action type, the service class and a
 * function that builds the request and both result actions from the triggering action.
 */
@Injectable()
export class KommunikationMitteilungenGesendetGruppiertEffects {
  readonly MitteilungenGesendetGruppiert$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGEN_GESENDET_GRUPPIERT,
      MitteilungenQueryService,
      ({ korrelation_id, optPayload }: GetMitteilungenGesendetGruppiertAction) => ({
        request: (service) => service.getMitteilungenGesendetGruppiert(korrelation_id),
        // korrelation_id and optPayload come from the triggering action, so a listener can match
        // the result to its request.
        success: (payload) =>
          new GetMitteilungenGesendetGruppiertErfolgreichAction(payload, korrelation_id, optPayload),
        failure: (error) => new GetMitteilungenGesendetGruppiertFehlerAction(error, korrelation_id, optPayload),
      }),
    ),
  );
}
