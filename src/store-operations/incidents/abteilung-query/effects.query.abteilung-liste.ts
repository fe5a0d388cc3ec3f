// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AbteilungQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ABTEILUNG_LISTE,
  type GetAbteilungListeAction,
  GetAbteilungListeErfolgreichAction,
  GetAbteilungListeFehlerAction,
} from './actions.query.abteilung-liste';

/**
 * Answers the list trigger with a service call and passes the outcome to the store as an action.
 * The ids are read from the action, not from current state, so later changes in the store do not
 * affect them.
 */
@Injectable()
export class IncidentsAbteilungListeEffects {
  readonly AbteilungListe$ = createEffect(() =>
    storeOperation(
      GET_ABTEILUNG_LISTE,
      AbteilungQueryService,
      ({ funktionsbereich_id, veranstaltung_id, optPayload }: GetAbteilungListeAction) => ({
        // optPayload is left out, so it does not reach the service.
        request: (service) => service.getAbteilungListe(funktionsbereich_id, veranstaltung_id),
        success: (payload) =>
          new GetAbteilungListeErfolgreichAction(payload, funktionsbereich_id, veranstaltung_id, optPayload),
        failure: (error) => new GetAbteilungListeFehlerAction(error, funktionsbereich_id, veranstaltung_id, optPayload),
      }),
    ),
  );
}
