// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AbteilungQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ABTEILUNG_LISTE2,
  type GetAbteilungListe2Action,
  GetAbteilungListe2ErfolgreichAction,
  GetAbteilungListe2FehlerAction,
} from './actions.query.abteilung-liste2';

/**
 * Serves the list query with the optional array filter. It has its own trigger constant, so it
 * runs independently of the effect for GetAbteilungListe, even though both use the same service
 * class.
 */
@Injectable()
export class IncidentsAbteilungListe2Effects {
  readonly AbteilungListe2$ = createEffect(() =>
    storeOperation(
      GET_ABTEILUNG_LISTE2,
      AbteilungQueryService,
      ({ funktionsbereich_id, veranstaltung_id, optPayload }: GetAbteilungListe2Action) => ({
        // The filter goes to the service unchanged, including when it was omitted.
        request: (service) => service.getAbteilungListe2(funktionsbereich_id, veranstaltung_id),
        success: (payload) =>
          new GetAbteilungListe2ErfolgreichAction(payload, funktionsbereich_id, veranstaltung_id, optPayload),
        // Keeps filter and context with the error, enough to repeat the query.
        failure: (error) =>
          new GetAbteilungListe2FehlerAction(error, funktionsbereich_id, veranstaltung_id, optPayload),
      }),
    ),
  );
}
