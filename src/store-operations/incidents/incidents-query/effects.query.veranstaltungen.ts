// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN,
  type GetVeranstaltungenAction,
  GetVeranstaltungenErfolgreichAction,
  GetVeranstaltungenFehlerAction,
} from './actions.query.veranstaltungen';

/**
 * Loads the list of Veranstaltungen for two filter values on GET_VERANSTALTUNGEN and maps the
 * outcome to an Erfolgreich or a Fehler action.
 */
@Injectable()
export class IncidentsVeranstaltungenEffects {
  readonly Veranstaltungen$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN,
      IncidentsQueryService,
      ({ nur_aktive, nur_mit_incidents, optPayload }: GetVeranstaltungenAction) => ({
        // The filters are passed by position, nur_aktive before nur_mit_incidents. The outcome
        // actions repeat them in the same order, so a reducer knows which filter combination a
        // result stands for.
        request: (service) => service.getVeranstaltungen(nur_aktive, nur_mit_incidents),
        success: (payload) =>
          new GetVeranstaltungenErfolgreichAction(payload, nur_aktive, nur_mit_incidents, optPayload),
        failure: (error) => new GetVeranstaltungenFehlerAction(error, nur_aktive, nur_mit_incidents, optPayload),
      }),
    ),
  );
}
