// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_STATUS,
  type GetVeranstaltungStatusAction,
  GetVeranstaltungStatusErfolgreichAction,
  GetVeranstaltungStatusFehlerAction,
} from './actions.query.veranstaltung-status';

/**
 * Loads the status of one Veranstaltung on request and dispatches it, or the error, with the id it
 * belongs to.
 */
@Injectable()
export class VeranstaltungenVeranstaltungStatusEffects {
  readonly VeranstaltungStatus$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_STATUS,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungStatusAction) => ({
        // One action leads to a request callback for one id; nothing in this mapping repeats the
        // query later.
        request: (service) => service.getVeranstaltungStatus(veranstaltung_id),
        // The status is passed through as received, without a check or conversion.
        success: (payload) => new GetVeranstaltungStatusErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungStatusFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
