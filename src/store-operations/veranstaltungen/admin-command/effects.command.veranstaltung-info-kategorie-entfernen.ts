// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN,
  type PostVeranstaltungInfoKategorieEntfernenAction,
  PostVeranstaltungInfoKategorieEntfernenErfolgreichAction,
  PostVeranstaltungInfoKategorieEntfernenFehlerAction,
} from './actions.command.veranstaltung-info-kategorie-entfernen';

/**
 * Describes for storeOperation how one trigger action becomes a service call and how the result
 * becomes a new action. The call receives just the request object; optPayload bypasses the service
 * and reappears in the success or failure action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungInfoKategorieEntfernenEffects {
  readonly VeranstaltungInfoKategorieEntfernen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN,
      AdminCommandService,
      ({ veranstaltungInfoKategorieEntfernenRequest, optPayload }: PostVeranstaltungInfoKategorieEntfernenAction) => ({
        // This is a function, not a call, so building the description sends nothing by itself.
        request: (service) =>
          service.postVeranstaltungInfoKategorieEntfernen(veranstaltungInfoKategorieEntfernenRequest),
        success: (payload) =>
          new PostVeranstaltungInfoKategorieEntfernenErfolgreichAction(
            payload,
            veranstaltungInfoKategorieEntfernenRequest,
            optPayload,
          ),
        // The error action repeats the request, so a handler can tell which removal failed without
        // keeping its own record.
        failure: (error) =>
          new PostVeranstaltungInfoKategorieEntfernenFehlerAction(
            error,
            veranstaltungInfoKategorieEntfernenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
