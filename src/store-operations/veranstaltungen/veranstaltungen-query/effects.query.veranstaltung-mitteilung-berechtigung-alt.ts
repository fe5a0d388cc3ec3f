// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT,
  type GetVeranstaltungMitteilungBerechtigungALTAction,
  GetVeranstaltungMitteilungBerechtigungALTErfolgreichAction,
  GetVeranstaltungMitteilungBerechtigungALTFehlerAction,
} from './actions.query.veranstaltung-mitteilung-berechtigung-alt';

/**
 * Loads the MitteilungBerechtigungALT result for one Veranstaltung and dispatches it, or the
 * error, together with the id that was asked for.
 */
@Injectable()
export class VeranstaltungenVeranstaltungMitteilungBerechtigungALTEffects {
  readonly VeranstaltungMitteilungBerechtigungALT$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ALT,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungMitteilungBerechtigungALTAction) => ({
        // The request depends on the Veranstaltung id alone; no user or Mitteilung id is passed
        // here.
        request: (service) => service.getVeranstaltungMitteilungBerechtigungALT(veranstaltung_id),
        // The payload is handed on unchanged, so interpreting the Berechtigung is left to whoever
        // handles the action.
        success: (payload) =>
          new GetVeranstaltungMitteilungBerechtigungALTErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) =>
          new GetVeranstaltungMitteilungBerechtigungALTFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
