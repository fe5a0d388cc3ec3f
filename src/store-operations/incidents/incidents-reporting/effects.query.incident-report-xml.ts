// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsReportingService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_REPORT_XML,
  type GetIncidentReportXmlAction,
  GetIncidentReportXmlErfolgreichAction,
  GetIncidentReportXmlFehlerAction,
} from './actions.query.incident-report-xml';

/**
 * Requests the XML report of one incident on GET_INCIDENT_REPORT_XML and maps the outcome to an
 * Erfolgreich or a Fehler action.
 */
@Injectable()
export class IncidentsIncidentReportXmlEffects {
  readonly IncidentReportXml$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_REPORT_XML,
      IncidentsReportingService,
      ({ incident_id, optPayload }: GetIncidentReportXmlAction) => ({
        request: (service) => service.getIncidentReportXml(incident_id),
        // The response is not passed on, so the action says that the report for incident_id was
        // loaded but does not contain it.
        success: () => new GetIncidentReportXmlErfolgreichAction(incident_id, optPayload),
        failure: (error) => new GetIncidentReportXmlFehlerAction(error, incident_id, optPayload),
      }),
    ),
  );
}
