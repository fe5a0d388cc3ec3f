// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_IDENTIFIER_TEMPLATE,
  type GetIncidentIdentifierTemplateAction,
  GetIncidentIdentifierTemplateErfolgreichAction,
  GetIncidentIdentifierTemplateFehlerAction,
} from './actions.query.incident-identifier-template';

/**
 * Answers the load action for the identifier template with a service call, then with a success or
 * error action. It holds no state of its own; what links request and outcome is the optPayload
 * passed through.
 */
@Injectable()
export class IncidentsIncidentIdentifierTemplateEffects {
  readonly IncidentIdentifierTemplate$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_IDENTIFIER_TEMPLATE,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentIdentifierTemplateAction) => ({
        // The call takes no arguments, so optPayload is not sent to the service and has no
        // influence on the result.
        request: (service) => service.getIncidentIdentifierTemplate(),
        success: (payload) => new GetIncidentIdentifierTemplateErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentIdentifierTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
