// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsReportingTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_REPORTING_XML_TEMPLATE,
  type GetIncidentsReportingXmlTemplateAction,
  GetIncidentsReportingXmlTemplateErfolgreichAction,
  GetIncidentsReportingXmlTemplateFehlerAction,
} from './actions.query.incidents-reporting-xml-template';

/**
 * Requests the XML reporting template on GET_INCIDENTS_REPORTING_XML_TEMPLATE and reports
 * completion or failure to the store. The request takes no parameters, so optPayload is the one
 * value carried through.
 */
@Injectable()
export class IncidentsIncidentsReportingXmlTemplateEffects {
  readonly IncidentsReportingXmlTemplate$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_REPORTING_XML_TEMPLATE,
      IncidentsReportingTemplatesService,
      ({ optPayload }: GetIncidentsReportingXmlTemplateAction) => ({
        request: (service) => service.getIncidentsReportingXmlTemplate(),
        // The callback ignores the response, so the template itself never reaches the store by
        // this action. Code that needs the content cannot read it from the Erfolgreich action.
        success: () => new GetIncidentsReportingXmlTemplateErfolgreichAction(optPayload),
        failure: (error) => new GetIncidentsReportingXmlTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
