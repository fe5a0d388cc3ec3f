// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AbteilungQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ABTEILUNG_EINGANG,
  type GetAbteilungEingangAction,
  GetAbteilungEingangErfolgreichAction,
  GetAbteilungEingangFehlerAction,
} from './actions.query.abteilung-eingang';

/**
 * Runs the query for one pair of ids: the trigger's fields are unpacked once and shared by the
 * request and both outcome actions, so the three cannot disagree about what was asked for.
 */
@Injectable()
export class IncidentsAbteilungEingangEffects {
  readonly AbteilungEingang$ = createEffect(() =>
    storeOperation(
      GET_ABTEILUNG_EINGANG,
      AbteilungQueryService,
      ({ funktionsbereich_id, veranstaltung_id, optPayload }: GetAbteilungEingangAction) => ({
        // Both arguments are strings, so the compiler would not notice a swapped order.
        request: (service) => service.getAbteilungEingang(funktionsbereich_id, veranstaltung_id),
        success: (payload) =>
          new GetAbteilungEingangErfolgreichAction(payload, funktionsbereich_id, veranstaltung_id, optPayload),
        // Turns an error into an ordinary action that still names both ids.
        failure: (error) =>
          new GetAbteilungEingangFehlerAction(error, funktionsbereich_id, veranstaltung_id, optPayload),
      }),
    ),
  );
}
