// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFLAUF_AUFGABE_BEMERKUNG,
  type GetPrueflaufAufgabeBemerkungAction,
  GetPrueflaufAufgabeBemerkungErfolgreichAction,
  GetPrueflaufAufgabeBemerkungFehlerAction,
} from './actions.query.prueflauf-aufgabe-bemerkung';

/**
 * Loads a task's remark for a GetPrueflaufAufgabeBemerkungAction and emits a result action that
 * names the same run and task.
 */
@Injectable()
export class QschecksPrueflaufAufgabeBemerkungEffects {
  readonly PrueflaufAufgabeBemerkung$ = createEffect(() =>
    storeOperation(
      GET_PRUEFLAUF_AUFGABE_BEMERKUNG,
      PrueflaufQueryService,
      ({ prueflauf_id, aufgabe_id, optPayload }: GetPrueflaufAufgabeBemerkungAction) => ({
        // The ids are passed by position and are both strings, so their order must match the
        // service method; a swap would still compile.
        request: (service) => service.getPrueflaufAufgabeBemerkung(prueflauf_id, aufgabe_id),
        // Here the ids follow the payload, so they are the second and third arguments instead of
        // the first and second.
        success: (payload) =>
          new GetPrueflaufAufgabeBemerkungErfolgreichAction(payload, prueflauf_id, aufgabe_id, optPayload),
        failure: (error) => new GetPrueflaufAufgabeBemerkungFehlerAction(error, prueflauf_id, aufgabe_id, optPayload),
      }),
    ),
  );
}
