// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsReportingService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_REPORT_PDF,
  type GetIncidentsReportPdfAction,
  GetIncidentsReportPdfErfolgreichAction,
  GetIncidentsReportPdfFehlerAction,
} from './actions.command.incidents-report-pdf';

/**
 * Sends the incidentsReportRequest from GET_INCIDENTS_REPORT_PDF to the reporting service and
 * reports success or failure to the store.
 */
@Injectable()
export class IncidentsIncidentsReportPdfEffects {
  readonly IncidentsReportPdf$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_REPORT_PDF,
      IncidentsReportingService,
      ({ incidentsReportRequest, optPayload }: GetIncidentsReportPdfAction) => ({
        request: (service) => service.getIncidentsReportPdf(incidentsReportRequest),
        // The response is deliberately absent from the parameters: the action carries the original
        // request, so a reducer can mark that report as finished but gets no PDF data.
        success: () => new GetIncidentsReportPdfErfolgreichAction(incidentsReportRequest, optPayload),
        failure: (error) => new GetIncidentsReportPdfFehlerAction(error, incidentsReportRequest, optPayload),
      }),
    ),
  );
}
