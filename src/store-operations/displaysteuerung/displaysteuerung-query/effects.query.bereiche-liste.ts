// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_BEREICHE_LISTE,
  type GetBereicheListeAction,
  GetBereicheListeErfolgreichAction,
  GetBereicheListeFehlerAction,
} from './actions.query.bereiche-liste';

/**
 * Answers GET_BEREICHE_LISTE by calling the query service and wrapping the list, or the error, in
 * the matching outcome action.
 */
@Injectable()
export class DisplaysteuerungBereicheListeEffects {
  readonly BereicheListe$ = createEffect(() =>
    storeOperation(GET_BEREICHE_LISTE, DisplaysteuerungQueryService, ({ optPayload }: GetBereicheListeAction) => ({
      // The call takes no argument; optPayload is never sent to the service and just passes
      // through to the outcome action.
      request: (service) => service.getBereicheListe(),
      success: (payload) => new GetBereicheListeErfolgreichAction(payload, optPayload),
      failure: (error) => new GetBereicheListeFehlerAction(error, optPayload),
    })),
  );
}
