// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DIENSTPLAN,
  type GetVeranstaltungDienstplanAction,
  GetVeranstaltungDienstplanErfolgreichAction,
  GetVeranstaltungDienstplanFehlerAction,
} from './actions.query.veranstaltung-dienstplan';

/**
 * Requests the Dienstplan of one veranstaltung_id when GET_VERANSTALTUNG_DIENSTPLAN is dispatched
 * and maps the response or the error to its own action.
 */
@Injectable()
export class IncidentsVeranstaltungDienstplanEffects {
  /**
   * The constant selects the action at run time, while the parameter annotation in the mapping is
   * only a compile-time statement. Both must name the same action, or the destructured fields
   * would be undefined.
   */
  readonly VeranstaltungDienstplan$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DIENSTPLAN,
      IncidentsQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungDienstplanAction) => ({
        request: (service) => service.getVeranstaltungDienstplan(veranstaltung_id),
        success: (payload) => new GetVeranstaltungDienstplanErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungDienstplanFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
