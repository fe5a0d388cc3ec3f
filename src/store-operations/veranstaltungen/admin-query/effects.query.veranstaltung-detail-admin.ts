// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DETAIL_ADMIN,
  type GetVeranstaltungDetailAdminAction,
  GetVeranstaltungDetailAdminErfolgreichAction,
  GetVeranstaltungDetailAdminFehlerAction,
} from './actions.query.veranstaltung-detail-admin';

/**
 * Connects the detail query of one event to the store. The action supplies the id, the service
 * call uses it, and both outcome actions repeat it.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDetailAdminEffects {
  /**
   * createEffect runs this factory while Angular constructs the class, so storeOperation is called
   * inside an injection context and the service can be passed as a class token.
   */
  readonly VeranstaltungDetailAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DETAIL_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungDetailAdminAction) => ({
        request: (service) => service.getVeranstaltungDetailAdmin(veranstaltung_id),
        success: (payload) => new GetVeranstaltungDetailAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungDetailAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
