// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN,
  type PostVeranstaltungVeranstaltungleiterFestlegenAction,
  PostVeranstaltungVeranstaltungleiterFestlegenErfolgreichAction,
  PostVeranstaltungVeranstaltungleiterFestlegenFehlerAction,
} from './actions.command.veranstaltung-veranstaltungleiter-festlegen';

/**
 * Links the trigger for setting the Veranstaltungleiter to its service call and to the actions
 * that report success or failure. The request field is named veranstaltungRolleRequest as in the
 * Beobachter effect, so the role being set follows from the service method, not from the field
 * name.
 */
@Injectable()
export class VeranstaltungenVeranstaltungVeranstaltungleiterFestlegenEffects {
  readonly VeranstaltungVeranstaltungleiterFestlegen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN,
      AdminCommandService,
      ({ veranstaltungRolleRequest, optPayload }: PostVeranstaltungVeranstaltungleiterFestlegenAction) => ({
        // Calling the Beobachter method here would send the same kind of field to a different
        // command.
        request: (service) => service.postVeranstaltungVeranstaltungleiterFestlegen(veranstaltungRolleRequest),
        success: (payload) =>
          new PostVeranstaltungVeranstaltungleiterFestlegenErfolgreichAction(
            payload,
            veranstaltungRolleRequest,
            optPayload,
          ),
        // Request and optPayload are kept on failure just as on success.
        failure: (error) =>
          new PostVeranstaltungVeranstaltungleiterFestlegenFehlerAction(error, veranstaltungRolleRequest, optPayload),
      }),
    ),
  );
}
