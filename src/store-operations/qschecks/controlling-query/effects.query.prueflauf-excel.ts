// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFLAUF_EXCEL,
  type GetPrueflaufExcelAction,
  GetPrueflaufExcelErfolgreichAction,
  GetPrueflaufExcelFehlerAction,
} from './actions.query.prueflauf-excel';

/**
 * Requests the Excel output for the prueflauf_id in the start action and reports only whether that
 * worked. Both result actions carry the id and optPayload along.
 */
@Injectable()
export class QschecksPrueflaufExcelEffects {
  readonly PrueflaufExcel$ = createEffect(() =>
    storeOperation(
      GET_PRUEFLAUF_EXCEL,
      ControllingQueryService,
      ({ prueflauf_id, optPayload }: GetPrueflaufExcelAction) => ({
        request: (service) => service.getPrueflaufExcel(prueflauf_id),
        // The answer is ignored on purpose of the signature: the Erfolgreich action has no payload
        // parameter, so the id must come first.
        success: () => new GetPrueflaufExcelErfolgreichAction(prueflauf_id, optPayload),
        failure: (error) => new GetPrueflaufExcelFehlerAction(error, prueflauf_id, optPayload),
      }),
    ),
  );
}
