// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN,
  type PostVeranstaltungInfoKategorieReihenfolgeSetzenAction,
  PostVeranstaltungInfoKategorieReihenfolgeSetzenErfolgreichAction,
  PostVeranstaltungInfoKategorieReihenfolgeSetzenFehlerAction,
} from './actions.command.veranstaltung-info-kategorie-reihenfolge-setzen';

/**
 * Carries a reordering request from the trigger action to the service and the outcome back into
 * the store as an action. The whole multi request goes out in one service call and comes back
 * whole in the success or failure action; it is neither split nor sorted here.
 */
@Injectable()
export class VeranstaltungenVeranstaltungInfoKategorieReihenfolgeSetzenEffects {
  readonly VeranstaltungInfoKategorieReihenfolgeSetzen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN,
      AdminCommandService,
      ({
        veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
        optPayload,
      }: PostVeranstaltungInfoKategorieReihenfolgeSetzenAction) => ({
        // Any ordering inside the multi request must be settled before the trigger is dispatched,
        // because it is forwarded as it is.
        request: (service) =>
          service.postVeranstaltungInfoKategorieReihenfolgeSetzen(
            veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
          ),
        success: (payload) =>
          new PostVeranstaltungInfoKategorieReihenfolgeSetzenErfolgreichAction(
            payload,
            veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
            optPayload,
          ),
        // One error action stands for the whole multi request; nothing here breaks the error down
        // by entry.
        failure: (error) =>
          new PostVeranstaltungInfoKategorieReihenfolgeSetzenFehlerAction(
            error,
            veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
