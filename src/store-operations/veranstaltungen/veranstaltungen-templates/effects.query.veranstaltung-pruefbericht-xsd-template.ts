// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE,
  type GetVeranstaltungPruefberichtXsdTemplateAction,
  GetVeranstaltungPruefberichtXsdTemplateErfolgreichAction,
  GetVeranstaltungPruefberichtXsdTemplateFehlerAction,
} from './actions.query.veranstaltung-pruefbericht-xsd-template';

/**
 * Runs the Pruefbericht XSD template query. Its outcome reaches the store as a bare success or as
 * a failure with the error.
 */
@Injectable()
export class VeranstaltungenVeranstaltungPruefberichtXsdTemplateEffects {
  readonly VeranstaltungPruefberichtXsdTemplate$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFBERICHT_XSD_TEMPLATE,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungPruefberichtXsdTemplateAction) => ({
        // Whatever this call returns is not read by the success callback below.
        request: (service) => service.getVeranstaltungPruefberichtXsdTemplate(),
        // Only the trigger's optPayload travels on, which is enough to tell which request has
        // finished but not what it returned.
        success: () => new GetVeranstaltungPruefberichtXsdTemplateErfolgreichAction(optPayload),
        failure: (error) => new GetVeranstaltungPruefberichtXsdTemplateFehlerAction(error, optPayload),
      }),
    ),
  );
}
