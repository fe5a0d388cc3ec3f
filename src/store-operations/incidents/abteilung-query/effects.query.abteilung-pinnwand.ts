// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AbteilungQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ABTEILUNG_PINNWAND,
  type GetAbteilungPinnwandAction,
  GetAbteilungPinnwandErfolgreichAction,
  GetAbteilungPinnwandFehlerAction,
} from './actions.query.abteilung-pinnwand';

/**
 * Carries out the Pinnwand query for the two ids in the trigger. The three callbacks are closures
 * over that one action, so outcomes of overlapping requests keep their own ids.
 */
@Injectable()
export class IncidentsAbteilungPinnwandEffects {
  readonly AbteilungPinnwand$ = createEffect(() =>
    storeOperation(
      GET_ABTEILUNG_PINNWAND,
      AbteilungQueryService,
      ({ funktionsbereich_id, veranstaltung_id, optPayload }: GetAbteilungPinnwandAction) => ({
        // The argument order follows the constructor of the trigger action.
        request: (service) => service.getAbteilungPinnwand(funktionsbereich_id, veranstaltung_id),
        // payload is placed before the ids, as the success action's constructor expects.
        success: (payload) =>
          new GetAbteilungPinnwandErfolgreichAction(payload, funktionsbereich_id, veranstaltung_id, optPayload),
        failure: (error) =>
          new GetAbteilungPinnwandFehlerAction(error, funktionsbereich_id, veranstaltung_id, optPayload),
      }),
    ),
  );
}
