// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DOKUMENT,
  type GetVeranstaltungDokumentAction,
  GetVeranstaltungDokumentErfolgreichAction,
  GetVeranstaltungDokumentFehlerAction,
} from './actions.query.veranstaltung-dokument';

/**
 * Requests a single Dokument of a Veranstaltung and reports how it went, identified by both ids
 * from the load action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDokumentEffects {
  readonly VeranstaltungDokument$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DOKUMENT,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, dokument_id, optPayload }: GetVeranstaltungDokumentAction) => ({
        request: (service) => service.getVeranstaltungDokument(veranstaltung_id, dokument_id),
        // The response is ignored on purpose of the action's shape: its constructor has no
        // payload, so the content of the Dokument doesn't reach the store this way, while the
        // failure below does pass its error on.
        success: () => new GetVeranstaltungDokumentErfolgreichAction(veranstaltung_id, dokument_id, optPayload),
        failure: (error) => new GetVeranstaltungDokumentFehlerAction(error, veranstaltung_id, dokument_id, optPayload),
      }),
    ),
  );
}
