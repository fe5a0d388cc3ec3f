// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_MITTEILUNG_OPTIONEN,
  type GetRolleMitteilungOptionenAction,
  GetRolleMitteilungOptionenErfolgreichAction,
  GetRolleMitteilungOptionenFehlerAction,
} from './actions.query.rolle-mitteilung-optionen';

/**
 * Loads the options for the role named in the load action and answers with an action that holds
 * either the options or the error.
 */
@Injectable()
export class KommunikationRolleMitteilungOptionenEffects {
  readonly RolleMitteilungOptionen$ = createEffect(() =>
    storeOperation(
      GET_ROLLE_MITTEILUNG_OPTIONEN,
      KommunikationQueryService,
      ({ rolle_id, optPayload }: GetRolleMitteilungOptionenAction) => ({
        request: (service) => service.getRolleMitteilungOptionen(rolle_id),
        // Here rolle_id is a required string, but optPayload is optional, so the compiler would
        // not notice if optPayload were dropped and the result action fell back to null.
        success: (payload) => new GetRolleMitteilungOptionenErfolgreichAction(payload, rolle_id, optPayload),
        failure: (error) => new GetRolleMitteilungOptionenFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
