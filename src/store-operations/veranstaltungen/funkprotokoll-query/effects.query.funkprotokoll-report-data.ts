// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_REPORT_DATA,
  type GetFunkprotokollReportDataAction,
  GetFunkprotokollReportDataErfolgreichAction,
  GetFunkprotokollReportDataFehlerAction,
} from './actions.query.funkprotokoll-report-data';

/**
 * Fetches the report data for a veranstaltung_id and fall_id and hands the response, or the error,
 * to the store as a new action. Both ids are taken from the triggering action once and reused for
 * the call and for either result.
 */
@Injectable()
export class VeranstaltungenFunkprotokollReportDataEffects {
  readonly FunkprotokollReportData$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_REPORT_DATA,
      FunkprotokollQueryService,
      ({ veranstaltung_id, fall_id, optPayload }: GetFunkprotokollReportDataAction) => ({
        request: (service) => service.getFunkprotokollReportData(veranstaltung_id, fall_id),
        // The ids are positional and follow the payload in the same order as in the service call;
        // keep the two in step.
        success: (payload) =>
          new GetFunkprotokollReportDataErfolgreichAction(payload, veranstaltung_id, fall_id, optPayload),
        failure: (error) => new GetFunkprotokollReportDataFehlerAction(error, veranstaltung_id, fall_id, optPayload),
      }),
    ),
  );
}
