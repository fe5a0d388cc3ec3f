// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_BERECHTIGUNG,
  type GetVeranstaltungBerechtigungAction,
  GetVeranstaltungBerechtigungErfolgreichAction,
  GetVeranstaltungBerechtigungFehlerAction,
} from './actions.query.veranstaltung-berechtigung';

/**
 * Answers the load action for a Veranstaltung's Berechtigung with a service call and a result
 * action. The handler reads the id once from the triggering action and uses it for both the call
 * and the outcome.
 */
@Injectable()
export class VeranstaltungenVeranstaltungBerechtigungEffects {
  readonly VeranstaltungBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_BERECHTIGUNG,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungBerechtigungAction) => ({
        request: (service) => service.getVeranstaltungBerechtigung(veranstaltung_id),
        // The closure holds this action's own veranstaltung_id, so a late answer is still labelled
        // with the Veranstaltung it was requested for.
        success: (payload) => new GetVeranstaltungBerechtigungErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungBerechtigungFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
