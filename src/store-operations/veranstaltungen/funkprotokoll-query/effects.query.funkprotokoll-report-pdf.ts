// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_REPORT_PDF,
  type GetFunkprotokollReportPdfAction,
  GetFunkprotokollReportPdfErfolgreichAction,
  GetFunkprotokollReportPdfFehlerAction,
} from './actions.query.funkprotokoll-report-pdf';

/**
 * Requests the PDF report and signals completion or failure through an action. Unlike the report
 * data effect, the success action carries no response body, just the parameters of the request.
 */
@Injectable()
export class VeranstaltungenFunkprotokollReportPdfEffects {
  readonly FunkprotokollReportPdf$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_REPORT_PDF,
      FunkprotokollQueryService,
      ({ veranstaltung_id, reportVersion, fall_id, optPayload }: GetFunkprotokollReportPdfAction) => ({
        request: (service) => service.getFunkprotokollReportPdf(veranstaltung_id, reportVersion, fall_id),
        // The callback ignores the response, so the PDF content does not enter the action; a
        // reducer learns merely which report, version and fall_id succeeded. The failure action
        // does put the error first.
        success: () =>
          new GetFunkprotokollReportPdfErfolgreichAction(veranstaltung_id, reportVersion, fall_id, optPayload),
        failure: (error) =>
          new GetFunkprotokollReportPdfFehlerAction(error, veranstaltung_id, reportVersion, fall_id, optPayload),
      }),
    ),
  );
}
