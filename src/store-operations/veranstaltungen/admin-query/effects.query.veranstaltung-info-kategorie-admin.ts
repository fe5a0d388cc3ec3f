// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN,
  type GetVeranstaltungInfoKategorieAdminAction,
  GetVeranstaltungInfoKategorieAdminErfolgreichAction,
  GetVeranstaltungInfoKategorieAdminFehlerAction,
} from './actions.query.veranstaltung-info-kategorie-admin';

/**
 * Loads one info category of an event. The pair of veranstaltung_id and kagetorieId addresses it
 * in the request and again in both outcomes.
 */
@Injectable()
export class VeranstaltungenVeranstaltungInfoKategorieAdminEffects {
  /**
   * The destructured names must equal the property names of the action class, so kagetorieId can
   * only be renamed here together with the action.
   */
  readonly VeranstaltungInfoKategorieAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, kagetorieId, optPayload }: GetVeranstaltungInfoKategorieAdminAction) => ({
        request: (service) => service.getVeranstaltungInfoKategorieAdmin(veranstaltung_id, kagetorieId),
        // The category id goes between event id and optPayload, matching the failure action.
        success: (payload) =>
          new GetVeranstaltungInfoKategorieAdminErfolgreichAction(payload, veranstaltung_id, kagetorieId, optPayload),
        failure: (error) =>
          new GetVeranstaltungInfoKategorieAdminFehlerAction(error, veranstaltung_id, kagetorieId, optPayload),
      }),
    ),
  );
}
