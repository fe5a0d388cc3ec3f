// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_AKTUELLE,
  type GetVeranstaltungenAktuelleAction,
  GetVeranstaltungenAktuelleErfolgreichAction,
  GetVeranstaltungenAktuelleFehlerAction,
} from './actions.query.veranstaltungen-aktuelle';

/**
 * Loads the current Veranstaltungen and dispatches the resulting payload or the error.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenAktuelleEffects {
  readonly VeranstaltungenAktuelle$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_AKTUELLE,
      VeranstaltungenQueryService,
      ({ optPayload }: GetVeranstaltungenAktuelleAction) => ({
        // The call has no parameters, so what counts as current is not decided in this effect.
        request: (service) => service.getVeranstaltungenAktuelle(),
        // With no id to repeat, optPayload is the only field that can link this answer to its load
        // action.
        success: (payload) => new GetVeranstaltungenAktuelleErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungenAktuelleFehlerAction(error, optPayload),
      }),
    ),
  );
}
