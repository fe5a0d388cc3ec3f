// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE,
  type GetVeranstaltungPruefberichtXmlTemplateAction,
  GetVeranstaltungPruefberichtXmlTemplateErfolgreichAction,
  GetVeranstaltungPruefberichtXmlTemplateFehlerAction,
} from './actions.query.veranstaltung-pruefbericht-xml-template';

/**
 * Runs the Pruefbericht XML template query, which signals completion through its success action
 * without passing on any content.
 */
@Injectable()
export class VeranstaltungenVeranstaltungPruefberichtXmlTemplateEffects {
  readonly VeranstaltungPruefberichtXmlTemplate$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFBERICHT_XML_TEMPLATE,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungPruefberichtXmlTemplateAction) => ({
        request: (service) => service.getVeranstaltungPruefberichtXmlTemplate(),
        // With no payload parameter, optPayload is the sole constructor argument; putting an
        // answer before it would shift its position.
        success: () => new GetVeranstaltungPruefberichtXmlTemplateErfolgreichAction(optPayload),
        // The failure side keeps the usual order of error and then optPayload, so the two
        // constructors differ in their arguments.
        failure: (error) => new GetVeranstaltungPruefberichtXmlTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
