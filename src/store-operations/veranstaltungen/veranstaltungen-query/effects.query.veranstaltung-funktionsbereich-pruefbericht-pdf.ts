// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF,
  type GetVeranstaltungFunktionsbereichPruefberichtPdfAction,
  GetVeranstaltungFunktionsbereichPruefberichtPdfErfolgreichAction,
  GetVeranstaltungFunktionsbereichPruefberichtPdfFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-pruefbericht-pdf';

/**
 * Requests the PDF of a Funktionsbereich's Pruefbericht and reports only whether that worked. The
 * service is named as a class, and the request callback is given the instance to call. Both
 * follow-up actions repeat the Veranstaltung id, the Funktionsbereich id and optPayload.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichPruefberichtPdfEffects {
  readonly VeranstaltungFunktionsbereichPruefberichtPdf$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF,
      VeranstaltungenQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichPruefberichtPdfAction) => ({
        request: (service) =>
          service.getVeranstaltungFunktionsbereichPruefberichtPdf(veranstaltung_id, funktionsbereich_id),
        // The result of the request is ignored on purpose of the signature: the success action has
        // no slot for it, only for the ids and optPayload.
        success: () =>
          new GetVeranstaltungFunktionsbereichPruefberichtPdfErfolgreichAction(
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
        // The error must stay in front of the ids, since the constructor assigns its arguments by
        // position.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichPruefberichtPdfFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
      }),
    ),
  );
}
