// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGS_VORLAGE_DETAIL,
  type GetMitteilungsVorlageDetailAction,
  GetMitteilungsVorlageDetailErfolgreichAction,
  GetMitteilungsVorlageDetailFehlerAction,
} from './actions.query.mitteilungs-vorlage-detail';

/**
 * Loads one MitteilungsVorlageDetail when a GetMitteilungsVorlageDetailAction is dispatched, by
 * passing its id to the query service and wrapping the answer in a result action.
 */
@Injectable()
export class KommunikationMitteilungsVorlageDetailEffects {
  readonly MitteilungsVorlageDetail$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGS_VORLAGE_DETAIL,
      MitteilungsVorlageQueryService,
      ({ id, optPayload }: GetMitteilungsVorlageDetailAction) => ({
        request: (service) => service.getMitteilungsVorlageDetail(id),
        // An action with id '5' and no optPayload leads to getMitteilungsVorlageDetail('5') and,
        // on success, to a result action holding the payload, '5' and null.
        success: (payload) => new GetMitteilungsVorlageDetailErfolgreichAction(payload, id, optPayload),
        failure: (error) => new GetMitteilungsVorlageDetailFehlerAction(error, id, optPayload),
      }),
    ),
  );
}
