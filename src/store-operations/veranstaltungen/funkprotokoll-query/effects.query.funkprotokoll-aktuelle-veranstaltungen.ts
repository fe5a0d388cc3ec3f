// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN,
  type GetFunkprotokollAktuelleVeranstaltungenAction,
  GetFunkprotokollAktuelleVeranstaltungenErfolgreichAction,
  GetFunkprotokollAktuelleVeranstaltungenFehlerAction,
} from './actions.query.funkprotokoll-aktuelle-veranstaltungen';

/**
 * Runs the load of current Veranstaltungen: the trigger action leads to a call of the query
 * service, and its result or error becomes the action that reducers see. NgRx subscribes to the
 * effect once the class is registered, and dispatches what it emits.
 */
@Injectable()
export class VeranstaltungenFunkprotokollAktuelleVeranstaltungenEffects {
  readonly FunkprotokollAktuelleVeranstaltungen$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN,
      FunkprotokollQueryService,
      ({ optPayload }: GetFunkprotokollAktuelleVeranstaltungenAction) => ({
        // The request has no parameters, so the action contributes nothing but optPayload, which
        // goes to the outcome and not to the service.
        request: (service) => service.getFunkprotokollAktuelleVeranstaltungen(),
        success: (payload) => new GetFunkprotokollAktuelleVeranstaltungenErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunkprotokollAktuelleVeranstaltungenFehlerAction(error, optPayload),
      }),
    ),
  );
}
