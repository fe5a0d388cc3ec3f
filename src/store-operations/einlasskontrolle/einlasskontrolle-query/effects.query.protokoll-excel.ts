// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleQueryService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_PROTOKOLL_EXCEL,
  type GetProtokollExcelAction,
  GetProtokollExcelErfolgreichAction,
  GetProtokollExcelFehlerAction,
} from './actions.query.protokoll-excel';

@Injectable()
export class EinlasskontrolleProtokollExcelEffects {
  /**
   * Starts an export when the load action arrives. The flag has had its default applied by the
   * action's constructor, so it is true, false or null here.
   */
  readonly ProtokollExcel$ = createEffect(() =>
    storeOperation(
      GET_PROTOKOLL_EXCEL,
      EinlasskontrolleQueryService,
      ({ alte_daten_entfernen, optPayload }: GetProtokollExcelAction) => ({
        // A null flag is passed on as null, not turned into false.
        request: (service) => service.getProtokollExcel(alte_daten_entfernen),
        // Takes no parameter, so the response is dropped; code that needs the exported data cannot
        // get it from the success action.
        success: () => new GetProtokollExcelErfolgreichAction(alte_daten_entfernen, optPayload),
        failure: (error) => new GetProtokollExcelFehlerAction(error, alte_daten_entfernen, optPayload),
      }),
    ),
  );
}
