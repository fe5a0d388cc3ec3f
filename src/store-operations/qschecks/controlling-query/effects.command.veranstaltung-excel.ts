// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_EXCEL,
  type GetVeranstaltungExcelAction,
  GetVeranstaltungExcelErfolgreichAction,
  GetVeranstaltungExcelFehlerAction,
} from './actions.command.veranstaltung-excel';

/**
 * Links the start action of the Veranstaltung Excel export to the service call and to the two
 * actions that report its outcome. The request object and optPayload from the start action are
 * passed on unchanged in both cases.
 */
@Injectable()
export class QschecksVeranstaltungExcelEffects {
  readonly VeranstaltungExcel$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_EXCEL,
      ControllingQueryService,
      ({ veranstaltungUebersichtRequest, optPayload }: GetVeranstaltungExcelAction) => ({
        request: (service) => service.getVeranstaltungExcel(veranstaltungUebersichtRequest),
        // Signals completion only: the result of the call is dropped here, so reducers cannot read
        // the Excel data from this action.
        success: () => new GetVeranstaltungExcelErfolgreichAction(veranstaltungUebersichtRequest, optPayload),
        failure: (error) => new GetVeranstaltungExcelFehlerAction(error, veranstaltungUebersichtRequest, optPayload),
      }),
    ),
  );
}
