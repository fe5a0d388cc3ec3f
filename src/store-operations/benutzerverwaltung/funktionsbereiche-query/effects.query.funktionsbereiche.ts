// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICHE,
  type GetFunktionsbereicheAction,
  GetFunktionsbereicheErfolgreichAction,
  GetFunktionsbereicheFehlerAction,
} from './actions.query.funktionsbereiche';

/**
 * Carries out the query when its start action arrives and emits the success or failure action that
 * reducers handle. The optPayload of the start action is passed to both outcomes.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereicheEffects {
  readonly Funktionsbereiche$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICHE,
      FunktionsbereicheQueryService,
      ({ optPayload }: GetFunktionsbereicheAction) => ({
        // The query takes no parameters, so repeated start actions issue the same call.
        request: (service) => service.getFunktionsbereiche(),
        success: (payload) => new GetFunktionsbereicheErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunktionsbereicheFehlerAction(error, optPayload),
      }),
    ),
  );
}
