// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsReportingTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_REPORTING_XSD_TEMPLATE,
  type GetIncidentsReportingXsdTemplateAction,
  GetIncidentsReportingXsdTemplateErfolgreichAction,
  GetIncidentsReportingXsdTemplateFehlerAction,
} from './actions.query.incidents-reporting-xsd-template';

/**
 * Requests the XSD reporting template on GET_INCIDENTS_REPORTING_XSD_TEMPLATE and tells the store
 * whether it succeeded. Nothing in the action affects the request itself; optPayload is just
 * passed along.
 */
@Injectable()
export class IncidentsIncidentsReportingXsdTemplateEffects {
  readonly IncidentsReportingXsdTemplate$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_REPORTING_XSD_TEMPLATE,
      IncidentsReportingTemplatesService,
      ({ optPayload }: GetIncidentsReportingXsdTemplateAction) => ({
        request: (service) => service.getIncidentsReportingXsdTemplate(),
        // Success takes optPayload as its sole argument, whereas failure puts the error before it.
        // Passing the response here would land it in optPayload and overwrite the caller's
        // context.
        success: () => new GetIncidentsReportingXsdTemplateErfolgreichAction(optPayload),
        failure: (error) => new GetIncidentsReportingXsdTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
