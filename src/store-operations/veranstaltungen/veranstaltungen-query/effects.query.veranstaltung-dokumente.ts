// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DOKUMENTE,
  type GetVeranstaltungDokumenteAction,
  GetVeranstaltungDokumenteErfolgreichAction,
  GetVeranstaltungDokumenteFehlerAction,
} from './actions.query.veranstaltung-dokumente';

/**
 * Loads the Dokumente of a Veranstaltung in answer to the load action, then emits the result with
 * the same veranstaltung_id.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDokumenteEffects {
  readonly VeranstaltungDokumente$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DOKUMENTE,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungDokumenteAction) => ({
        request: (service) => service.getVeranstaltungDokumente(veranstaltung_id),
        success: (payload) => new GetVeranstaltungDokumenteErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Failure is turned into an ordinary action, with the error in the place where success has
        // its payload, so reducers learn of it through the store like any other outcome.
        failure: (error) => new GetVeranstaltungDokumenteFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
