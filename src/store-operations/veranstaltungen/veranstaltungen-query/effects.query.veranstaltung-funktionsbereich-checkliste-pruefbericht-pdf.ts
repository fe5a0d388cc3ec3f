// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF,
  type GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfAction,
  GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfErfolgreichAction,
  GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-checkliste-pruefbericht-pdf';

/**
 * Runs the PDF request for the Pruefbericht of one Checkliste and reports how it ended. The load
 * action supplies three ids and an optPayload, which the callbacks keep in their closure and hand
 * on to the follow-up action. Unlike the data variant, the success action says only that the
 * request finished and does not carry its result.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichChecklistePruefberichtPdfEffects {
  readonly VeranstaltungFunktionsbereichChecklistePruefberichtPdf$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF,
      VeranstaltungenQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        checkliste_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfAction) => ({
        // Only the ids reach the service; optPayload stays on the client side and reappears in the
        // follow-up action.
        request: (service) =>
          service.getVeranstaltungFunktionsbereichChecklistePruefberichtPdf(
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
          ),
        // The callback takes no argument, so whatever the request delivers is dropped here and
        // cannot be read from the store action.
        success: () =>
          new GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfErfolgreichAction(
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
            optPayload,
          ),
        // Failure does pass its argument on, so this constructor has one parameter more than the
        // success one, at the front.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
            optPayload,
          ),
      }),
    ),
  );
}
