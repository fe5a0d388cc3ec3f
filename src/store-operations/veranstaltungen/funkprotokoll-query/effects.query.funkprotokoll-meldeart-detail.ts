// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_MELDEART_DETAIL,
  type GetFunkprotokollMeldeartDetailAction,
  GetFunkprotokollMeldeartDetailErfolgreichAction,
  GetFunkprotokollMeldeartDetailFehlerAction,
} from './actions.query.funkprotokoll-meldeart-detail';

/**
 * Turns the action requesting one Meldeart into a service call and its outcome into a success or
 * failure action. The mapper closes over meldeart_id and optPayload, so both reach either result
 * action unchanged.
 */
@Injectable()
export class VeranstaltungenFunkprotokollMeldeartDetailEffects {
  readonly FunkprotokollMeldeartDetail$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_MELDEART_DETAIL,
      FunkprotokollQueryService,
      ({ meldeart_id, optPayload }: GetFunkprotokollMeldeartDetailAction) => ({
        request: (service) => service.getFunkprotokollMeldeartDetail(meldeart_id),
        // The response comes first, then the request's own values; repeating meldeart_id lets a
        // reducer tell which entry the response belongs to.
        success: (payload) => new GetFunkprotokollMeldeartDetailErfolgreichAction(payload, meldeart_id, optPayload),
        failure: (error) => new GetFunkprotokollMeldeartDetailFehlerAction(error, meldeart_id, optPayload),
      }),
    ),
  );
}
