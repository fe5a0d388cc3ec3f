// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_EXCEL,
  type GetFunkprotokollExcelAction,
  GetFunkprotokollExcelErfolgreichAction,
  GetFunkprotokollExcelFehlerAction,
} from './actions.query.funkprotokoll-excel';

/**
 * Requests the Excel output for the veranstaltung_id in the trigger and reports completion or
 * failure to the store, with the same id in both cases.
 */
@Injectable()
export class VeranstaltungenFunkprotokollExcelEffects {
  readonly FunkprotokollExcel$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_EXCEL,
      FunkprotokollQueryService,
      ({ veranstaltung_id, optPayload }: GetFunkprotokollExcelAction) => ({
        request: (service) => service.getFunkprotokollExcel(veranstaltung_id),
        // The service result is ignored on purpose of the action's shape: the success class has no
        // payload, so no file content enters the store.
        success: () => new GetFunkprotokollExcelErfolgreichAction(veranstaltung_id, optPayload),
        failure: (error) => new GetFunkprotokollExcelFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
