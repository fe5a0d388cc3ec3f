// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_VERANSTALTUNG_COUNTER,
  type GetIncidentsVeranstaltungCounterAction,
  GetIncidentsVeranstaltungCounterErfolgreichAction,
  GetIncidentsVeranstaltungCounterFehlerAction,
} from './actions.query.incidents-veranstaltung-counter';

/**
 * Runs the counter request for one veranstaltung_id in answer to
 * GET_INCIDENTS_VERANSTALTUNG_COUNTER and maps the result to a follow-up action that carries the
 * same id.
 */
@Injectable()
export class IncidentsIncidentsVeranstaltungCounterEffects {
  /**
   * createEffect gets no options, so NgRx dispatches what the stream emits. The follow-up actions
   * must therefore keep types other than the trigger, or the request would start itself again.
   */
  readonly IncidentsVeranstaltungCounter$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_VERANSTALTUNG_COUNTER,
      IncidentsQueryService,
      ({ veranstaltung_id, optPayload }: GetIncidentsVeranstaltungCounterAction) => ({
        request: (service) => service.getIncidentsVeranstaltungCounter(veranstaltung_id),
        success: (payload) =>
          new GetIncidentsVeranstaltungCounterErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetIncidentsVeranstaltungCounterFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
