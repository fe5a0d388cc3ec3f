// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AbteilungQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ABTEILUNG_PINNWAND2,
  type GetAbteilungPinnwand2Action,
  GetAbteilungPinnwand2ErfolgreichAction,
  GetAbteilungPinnwand2FehlerAction,
} from './actions.query.abteilung-pinnwand2';

/**
 * Handles the Pinnwand query whose filter is an array or absent. Trigger, request and outcome
 * actions all come from the same operation; mixing in a class without the 2 would report to the
 * wrong reducer cases.
 */
@Injectable()
export class IncidentsAbteilungPinnwand2Effects {
  readonly AbteilungPinnwand2$ = createEffect(() =>
    storeOperation(
      GET_ABTEILUNG_PINNWAND2,
      AbteilungQueryService,
      ({ funktionsbereich_id, veranstaltung_id, optPayload }: GetAbteilungPinnwand2Action) => ({
        // No check for a missing filter happens before the call.
        request: (service) => service.getAbteilungPinnwand2(funktionsbereich_id, veranstaltung_id),
        success: (payload) =>
          new GetAbteilungPinnwand2ErfolgreichAction(payload, funktionsbereich_id, veranstaltung_id, optPayload),
        // Passes the filter on even when undefined, which keeps optPayload in its fourth position.
        failure: (error) =>
          new GetAbteilungPinnwand2FehlerAction(error, funktionsbereich_id, veranstaltung_id, optPayload),
      }),
    ),
  );
}
