// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG,
  type GetVeranstaltungMitteilungBerechtigungAction,
  GetVeranstaltungMitteilungBerechtigungErfolgreichAction,
  GetVeranstaltungMitteilungBerechtigungFehlerAction,
} from './actions.query.veranstaltung-mitteilung-berechtigung';

/**
 * Maps a request for the Mitteilung permission of one Veranstaltung to the client call and its
 * outcome to a success or failure action. The field hands storeOperation the action type, the
 * service class and a function that builds the callbacks from the action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungMitteilungBerechtigungEffects {
  readonly VeranstaltungMitteilungBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG,
      MitteilungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungMitteilungBerechtigungAction) => ({
        // Only the id goes to the client; optPayload stays on this side and reappears in the
        // outcome action.
        request: (service) => service.getVeranstaltungMitteilungBerechtigung(veranstaltung_id),
        success: (payload) =>
          new GetVeranstaltungMitteilungBerechtigungErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungMitteilungBerechtigungFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
