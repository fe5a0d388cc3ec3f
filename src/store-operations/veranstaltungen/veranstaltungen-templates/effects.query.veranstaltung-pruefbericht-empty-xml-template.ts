// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE,
  type GetVeranstaltungPruefberichtEmptyXmlTemplateAction,
  GetVeranstaltungPruefberichtEmptyXmlTemplateErfolgreichAction,
  GetVeranstaltungPruefberichtEmptyXmlTemplateFehlerAction,
} from './actions.query.veranstaltung-pruefbericht-empty-xml-template';

/**
 * Requests the empty XML template for a Pruefbericht and reports only that the request went
 * through. Unlike the identifier queries, the success action does not carry the answer.
 */
@Injectable()
export class VeranstaltungenVeranstaltungPruefberichtEmptyXmlTemplateEffects {
  readonly VeranstaltungPruefberichtEmptyXmlTemplate$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFBERICHT_EMPTY_XML_TEMPLATE,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungPruefberichtEmptyXmlTemplateAction) => ({
        request: (service) => service.getVeranstaltungPruefberichtEmptyXmlTemplate(),
        // The callback takes no payload, and optPayload moves up to be the first and only
        // argument. A handler of this action therefore learns of the success but gets no template
        // text from it.
        success: () => new GetVeranstaltungPruefberichtEmptyXmlTemplateErfolgreichAction(optPayload),
        failure: (error) => new GetVeranstaltungPruefberichtEmptyXmlTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
