// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICHE_ROLLEN,
  type GetFunktionsbereicheRollenAction,
  GetFunktionsbereicheRollenErfolgreichAction,
  GetFunktionsbereicheRollenFehlerAction,
} from './actions.query.funktionsbereiche-rollen';

/**
 * Has to be registered with NgRx as an effects class; merely providing it would not subscribe the
 * stream below.
 */
@Injectable()
export class DisplaysteuerungFunktionsbereicheRollenEffects {
  /**
   * Turns a load action into one service call and describes both outcomes. The three functions
   * close over the same optPayload, so the result belongs to the action that triggered it.
   */
  readonly FunktionsbereicheRollen$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICHE_ROLLEN,
      VerwaltenQueryService,
      ({ optPayload }: GetFunktionsbereicheRollenAction) => ({
        request: (service) => service.getFunktionsbereicheRollen(),
        // Both result classes take the response or error first and the sender's context last.
        success: (payload) => new GetFunktionsbereicheRollenErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunktionsbereicheRollenFehlerAction(error, optPayload),
      }),
    ),
  );
}
