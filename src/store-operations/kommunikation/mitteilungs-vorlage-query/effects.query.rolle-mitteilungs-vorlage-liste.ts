// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE,
  type GetRolleMitteilungsVorlageListeAction,
  GetRolleMitteilungsVorlageListeErfolgreichAction,
  GetRolleMitteilungsVorlageListeFehlerAction,
} from './actions.query.rolle-mitteilungs-vorlage-liste';

/**
 * Passes the rolle_id of a dispatched GetRolleMitteilungsVorlageListeAction to the query service
 * and turns the returned list or the error into a result action.
 */
@Injectable()
export class KommunikationRolleMitteilungsVorlageListeEffects {
  readonly RolleMitteilungsVorlageListe$ = createEffect(() =>
    storeOperation(
      GET_ROLLE_MITTEILUNGS_VORLAGE_LISTE,
      MitteilungsVorlageQueryService,
      ({ rolle_id, optPayload }: GetRolleMitteilungsVorlageListeAction) => ({
        request: (service) => service.getRolleMitteilungsVorlageListe(rolle_id),
        // The rolle_id comes from the closure over the starting action, so overlapping loads for
        // '1' and '2' each report the id they were started with.
        success: (payload) => new GetRolleMitteilungsVorlageListeErfolgreichAction(payload, rolle_id, optPayload),
        failure: (error) => new GetRolleMitteilungsVorlageListeFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
