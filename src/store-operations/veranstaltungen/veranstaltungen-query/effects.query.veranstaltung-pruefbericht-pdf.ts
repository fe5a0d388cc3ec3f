// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFBERICHT_PDF,
  type GetVeranstaltungPruefberichtPdfAction,
  GetVeranstaltungPruefberichtPdfErfolgreichAction,
  GetVeranstaltungPruefberichtPdfFehlerAction,
} from './actions.query.veranstaltung-pruefbericht-pdf';

/**
 * Requests the Pruefbericht PDF for a whole Veranstaltung and reports completion or failure,
 * leaving the document itself out of the actions.
 */
@Injectable()
export class VeranstaltungenVeranstaltungPruefberichtPdfEffects {
  readonly VeranstaltungPruefberichtPdf$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFBERICHT_PDF,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungPruefberichtPdfAction) => ({
        request: (service) => service.getVeranstaltungPruefberichtPdf(veranstaltung_id),
        // Any value the request yields is discarded at this point; only the id and optPayload
        // remain.
        success: () => new GetVeranstaltungPruefberichtPdfErfolgreichAction(veranstaltung_id, optPayload),
        // The first argument is the error, so the id is second here but first in the success
        // action.
        failure: (error) => new GetVeranstaltungPruefberichtPdfFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
