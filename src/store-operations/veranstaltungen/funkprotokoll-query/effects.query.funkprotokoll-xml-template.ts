// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_XML_TEMPLATE,
  type GetFunkprotokollXmlTemplateAction,
  GetFunkprotokollXmlTemplateErfolgreichAction,
  GetFunkprotokollXmlTemplateFehlerAction,
} from './actions.query.funkprotokoll-xml-template';

/**
 * Requests the XML template, a call without parameters, and turns its outcome into an action. The
 * response is not forwarded, so success is a bare completion signal plus optPayload.
 */
@Injectable()
export class VeranstaltungenFunkprotokollXmlTemplateEffects {
  readonly FunkprotokollXmlTemplate$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_XML_TEMPLATE,
      FunkprotokollQueryService,
      ({ optPayload }: GetFunkprotokollXmlTemplateAction) => ({
        request: (service) => service.getFunkprotokollXmlTemplate(),
        // The single argument is optPayload, not the response; code that reacts to this action
        // finds no template content in it.
        success: () => new GetFunkprotokollXmlTemplateErfolgreichAction(optPayload),
        failure: (error) => new GetFunkprotokollXmlTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
