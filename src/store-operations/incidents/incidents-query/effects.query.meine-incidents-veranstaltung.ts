// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_MEINE_INCIDENTS_VERANSTALTUNG,
  type GetMeineIncidentsVeranstaltungAction,
  GetMeineIncidentsVeranstaltungErfolgreichAction,
  GetMeineIncidentsVeranstaltungFehlerAction,
} from './actions.query.meine-incidents-veranstaltung';

/**
 * Fetches the "meine incidents" data of one veranstaltung_id when
 * GET_MEINE_INCIDENTS_VERANSTALTUNG arrives, then hands either the response or the error on as a
 * new action.
 */
@Injectable()
export class IncidentsMeineIncidentsVeranstaltungEffects {
  readonly MeineIncidentsVeranstaltung$ = createEffect(() =>
    storeOperation(
      GET_MEINE_INCIDENTS_VERANSTALTUNG,
      IncidentsQueryService,
      ({ veranstaltung_id, optPayload }: GetMeineIncidentsVeranstaltungAction) => ({
        request: (service) => service.getMeineIncidentsVeranstaltung(veranstaltung_id),
        // Only the response is new here; veranstaltung_id and optPayload are closed over from the
        // trigger, which lets a caller recognise its own request by what it put into optPayload.
        success: (payload) =>
          new GetMeineIncidentsVeranstaltungErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetMeineIncidentsVeranstaltungFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
