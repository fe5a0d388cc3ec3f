// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AbteilungQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_ABTEILUNG_EINGANG2,
  type GetAbteilungEingang2Action,
  GetAbteilungEingang2ErfolgreichAction,
  GetAbteilungEingang2FehlerAction,
} from './actions.query.abteilung-eingang2';

/**
 * Loads the entries for a funktionsbereich_id, optionally narrowed by a list of veranstaltung_id
 * values, and answers with a success or failure action holding the same arguments.
 */
@Injectable()
export class IncidentsAbteilungEingang2Effects {
  readonly AbteilungEingang2$ = createEffect(() =>
    storeOperation(
      GET_ABTEILUNG_EINGANG2,
      AbteilungQueryService,
      ({ funktionsbereich_id, veranstaltung_id, optPayload }: GetAbteilungEingang2Action) => ({
        // undefined, null and an empty array are passed on as they are, without a default.
        request: (service) => service.getAbteilungEingang2(funktionsbereich_id, veranstaltung_id),
        // The filter is repeated so that a reducer can tell a narrowed result from a full one.
        success: (payload) =>
          new GetAbteilungEingang2ErfolgreichAction(payload, funktionsbereich_id, veranstaltung_id, optPayload),
        failure: (error) =>
          new GetAbteilungEingang2FehlerAction(error, funktionsbereich_id, veranstaltung_id, optPayload),
      }),
    ),
  );
}
