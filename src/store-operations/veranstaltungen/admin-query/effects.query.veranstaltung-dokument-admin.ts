// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DOKUMENT_ADMIN,
  type GetVeranstaltungDokumentAdminAction,
  GetVeranstaltungDokumentAdminErfolgreichAction,
  GetVeranstaltungDokumentAdminFehlerAction,
} from './actions.query.veranstaltung-dokument-admin';

/**
 * Fetches a single document of an event. Two ids identify it, and both go into the request and
 * into the outcome actions.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDokumentAdminEffects {
  readonly VeranstaltungDokumentAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DOKUMENT_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, dokumentId, optPayload }: GetVeranstaltungDokumentAdminAction) => ({
        // The event id comes before the document id, here and in both outcome constructors.
        request: (service) => service.getVeranstaltungDokumentAdmin(veranstaltung_id, dokumentId),
        success: (payload) =>
          new GetVeranstaltungDokumentAdminErfolgreichAction(payload, veranstaltung_id, dokumentId, optPayload),
        // With both ids beside the error, a reducer can mark one document as failed and leave
        // others of the same event alone.
        failure: (error) =>
          new GetVeranstaltungDokumentAdminFehlerAction(error, veranstaltung_id, dokumentId, optPayload),
      }),
    ),
  );
}
