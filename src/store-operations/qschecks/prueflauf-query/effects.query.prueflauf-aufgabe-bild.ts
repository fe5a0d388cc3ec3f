// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFLAUF_AUFGABE_BILD,
  type GetPrueflaufAufgabeBildAction,
  GetPrueflaufAufgabeBildErfolgreichAction,
  GetPrueflaufAufgabeBildFehlerAction,
} from './actions.query.prueflauf-aufgabe-bild';

/**
 * Ties the GET_PRUEFLAUF_AUFGABE_BILD action to the getPrueflaufAufgabeBild client call and names
 * the action that reports each outcome. Both outcome actions repeat the ids, size and optPayload
 * of the request, so a listener can tell which image an answer belongs to.
 */
@Injectable()
export class QschecksPrueflaufAufgabeBildEffects {
  readonly PrueflaufAufgabeBild$ = createEffect(() =>
    storeOperation(
      GET_PRUEFLAUF_AUFGABE_BILD,
      PrueflaufQueryService,
      ({ prueflauf_id, aufgabe_id, bild_id, width, height, optPayload }: GetPrueflaufAufgabeBildAction) => ({
        request: (service) => service.getPrueflaufAufgabeBild(prueflauf_id, aufgabe_id, bild_id, width, height),
        // Takes no argument, so the response itself does not travel in the success action; that
        // action says just which request succeeded.
        success: () =>
          new GetPrueflaufAufgabeBildErfolgreichAction(prueflauf_id, aufgabe_id, bild_id, width, height, optPayload),
        failure: (error) =>
          new GetPrueflaufAufgabeBildFehlerAction(error, prueflauf_id, aufgabe_id, bild_id, width, height, optPayload),
      }),
    ),
  );
}
