// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsReportingService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_REPORT_PDF,
  type GetIncidentReportPdfAction,
  GetIncidentReportPdfErfolgreichAction,
  GetIncidentReportPdfFehlerAction,
} from './actions.query.incident-report-pdf';

/**
 * Requests the PDF report of one incident on GET_INCIDENT_REPORT_PDF and maps the outcome to an
 * Erfolgreich or a Fehler action.
 */
@Injectable()
export class IncidentsIncidentReportPdfEffects {
  readonly IncidentReportPdf$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_REPORT_PDF,
      IncidentsReportingService,
      ({ incident_id, reportVersion, optPayload }: GetIncidentReportPdfAction) => ({
        // reportVersion may be undefined or null and is forwarded as it is, with no default filled
        // in. The outcome actions repeat the same value, not a version resolved by the service.
        request: (service) => service.getIncidentReportPdf(incident_id, reportVersion),
        success: () => new GetIncidentReportPdfErfolgreichAction(incident_id, reportVersion, optPayload),
        failure: (error) => new GetIncidentReportPdfFehlerAction(error, incident_id, reportVersion, optPayload),
      }),
    ),
  );
}
