// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_XSD_TEMPLATE,
  type GetFunkprotokollXsdTemplateAction,
  GetFunkprotokollXsdTemplateErfolgreichAction,
  GetFunkprotokollXsdTemplateFehlerAction,
} from './actions.query.funkprotokoll-xsd-template';

/**
 * Requests the XSD template without parameters and announces the outcome as an action. As with the
 * XML template, the response stays out of the store and optPayload links result to request.
 */
@Injectable()
export class VeranstaltungenFunkprotokollXsdTemplateEffects {
  readonly FunkprotokollXsdTemplate$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_XSD_TEMPLATE,
      FunkprotokollQueryService,
      ({ optPayload }: GetFunkprotokollXsdTemplateAction) => ({
        request: (service) => service.getFunkprotokollXsdTemplate(),
        // The response argument is left out on purpose of the signature: the success action takes
        // optPayload alone, while failure takes the error as well.
        success: () => new GetFunkprotokollXsdTemplateErfolgreichAction(optPayload),
        failure: (error) => new GetFunkprotokollXsdTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
