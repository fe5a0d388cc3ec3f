// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DienstplanQueryService } from 'clients/veranstaltungen-dienstplan';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DIENSTPLAN2,
  type GetVeranstaltungDienstplan2Action,
  GetVeranstaltungDienstplan2ErfolgreichAction,
  GetVeranstaltungDienstplan2FehlerAction,
} from './actions.query.veranstaltung-dienstplan2';

/**
 * Fetches the duty roster for the veranstaltung_id in the start action through
 * DienstplanQueryService and turns the outcome into a success or error action.
 */
@Injectable()
export class VeranstaltungenDienstplanVeranstaltungDienstplan2Effects {
  readonly VeranstaltungDienstplan2$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DIENSTPLAN2,
      DienstplanQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungDienstplan2Action) => ({
        // The id alone is sent to the service; optPayload skips the request and reappears in the
        // outcome actions, which makes it suitable for context the caller needs back.
        request: (service) => service.getVeranstaltungDienstplan2(veranstaltung_id),
        success: (payload) => new GetVeranstaltungDienstplan2ErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungDienstplan2FehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
