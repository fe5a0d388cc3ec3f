// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsReportingService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_REPORT_XML,
  type GetIncidentsReportXmlAction,
  GetIncidentsReportXmlErfolgreichAction,
  GetIncidentsReportXmlFehlerAction,
} from './actions.command.incidents-report-xml';

/**
 * Sends the incidentsReportRequest from GET_INCIDENTS_REPORT_XML to the reporting service and
 * reports success or failure to the store.
 */
@Injectable()
export class IncidentsIncidentsReportXmlEffects {
  readonly IncidentsReportXml$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_REPORT_XML,
      IncidentsReportingService,
      ({ incidentsReportRequest, optPayload }: GetIncidentsReportXmlAction) => ({
        request: (service) => service.getIncidentsReportXml(incidentsReportRequest),
        success: () => new GetIncidentsReportXmlErfolgreichAction(incidentsReportRequest, optPayload),
        // Keeping the request next to the error gives a handler what it needs to dispatch the same
        // load again. The success action has the request but not the XML.
        failure: (error) => new GetIncidentsReportXmlFehlerAction(error, incidentsReportRequest, optPayload),
      }),
    ),
  );
}
