// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG,
  type GetVeranstaltungDokumentBerechtigungAction,
  GetVeranstaltungDokumentBerechtigungErfolgreichAction,
  GetVeranstaltungDokumentBerechtigungFehlerAction,
} from './actions.query.veranstaltung-dokument-berechtigung';

/**
 * Queries the Berechtigung for one Dokument of a Veranstaltung when the matching load action
 * arrives. Both ids are taken from that action and returned with either outcome, since the result
 * belongs to the pair and not to one id alone.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDokumentBerechtigungEffects {
  readonly VeranstaltungDokumentBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, dokument_id, optPayload }: GetVeranstaltungDokumentBerechtigungAction) => ({
        // Both ids go in by position, Veranstaltung first and Dokument second, and the result
        // actions keep that order after the payload.
        request: (service) => service.getVeranstaltungDokumentBerechtigung(veranstaltung_id, dokument_id),
        success: (payload) =>
          new GetVeranstaltungDokumentBerechtigungErfolgreichAction(payload, veranstaltung_id, dokument_id, optPayload),
        failure: (error) =>
          new GetVeranstaltungDokumentBerechtigungFehlerAction(error, veranstaltung_id, dokument_id, optPayload),
      }),
    ),
  );
}
