// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICHE_ROLLEN,
  type GetFunktionsbereicheRollenAction,
  GetFunktionsbereicheRollenErfolgreichAction,
  GetFunktionsbereicheRollenFehlerAction,
} from './actions.query.funktionsbereiche-rollen';

/**
 * Translates the start action of this query into a service call and the call's outcome into a
 * success or failure action. The service class is passed to storeOperation rather than injected
 * here, and request receives the instance to call.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereicheRollenEffects {
  readonly FunktionsbereicheRollen$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICHE_ROLLEN,
      FunktionsbereicheQueryService,
      ({ optPayload }: GetFunktionsbereicheRollenAction) => ({
        request: (service) => service.getFunktionsbereicheRollen(),
        success: (payload) => new GetFunktionsbereicheRollenErfolgreichAction(payload, optPayload),
        // The error travels as the action's payload, next to the optPayload that came with the
        // start action.
        failure: (error) => new GetFunktionsbereicheRollenFehlerAction(error, optPayload),
      }),
    ),
  );
}
