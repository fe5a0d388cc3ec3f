// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN,
  type GetFunktionsbereichChecklistenAufgabenAction,
  GetFunktionsbereichChecklistenAufgabenErfolgreichAction,
  GetFunktionsbereichChecklistenAufgabenFehlerAction,
} from './actions.query.funktionsbereich-checklisten-aufgaben';

/**
 * Loads the checklist tasks for the funktionsbereich_id in the triggering action and reports the
 * result to the store. The id serves twice, as the query argument and as the key that ties the
 * result action to its request.
 */
@Injectable()
export class VeranstaltungenFunktionsbereichChecklistenAufgabenEffects {
  /**
   * The factory runs during construction, so when Angular's injector creates the class,
   * storeOperation is called inside an injection context.
   */
  readonly FunktionsbereichChecklistenAufgaben$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_CHECKLISTEN_AUFGABEN,
      FunktionsbereicheQueryService,
      ({ funktionsbereich_id, optPayload }: GetFunktionsbereichChecklistenAufgabenAction) => ({
        request: (service) => service.getFunktionsbereichChecklistenAufgaben(funktionsbereich_id),
        success: (payload) =>
          new GetFunktionsbereichChecklistenAufgabenErfolgreichAction(payload, funktionsbereich_id, optPayload),
        // The error takes the first position and the id the second, matching the order in the
        // failure action's constructor.
        failure: (error) =>
          new GetFunktionsbereichChecklistenAufgabenFehlerAction(error, funktionsbereich_id, optPayload),
      }),
    ),
  );
}
