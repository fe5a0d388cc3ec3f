// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_LOGO_AKTUALISIEREN,
  type PostVeranstaltungLogoAktualisierenAction,
  PostVeranstaltungLogoAktualisierenErfolgreichAction,
  PostVeranstaltungLogoAktualisierenFehlerAction,
} from './actions.command.veranstaltung-logo-aktualisieren';

/**
 * Forwards a logo update from the trigger action to the service and brings the outcome back as an
 * action. The effect holds no state of its own; request and optPayload live in the closures built
 * for the trigger being handled.
 */
@Injectable()
export class VeranstaltungenVeranstaltungLogoAktualisierenEffects {
  readonly VeranstaltungLogoAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_LOGO_AKTUALISIEREN,
      AdminCommandService,
      ({ veranstaltungLogoAktualisierenRequest, optPayload }: PostVeranstaltungLogoAktualisierenAction) => ({
        // The request is handed over as it stands, so any preparation of the logo data has to
        // happen before the trigger is dispatched.
        request: (service) => service.postVeranstaltungLogoAktualisieren(veranstaltungLogoAktualisierenRequest),
        success: (payload) =>
          new PostVeranstaltungLogoAktualisierenErfolgreichAction(
            payload,
            veranstaltungLogoAktualisierenRequest,
            optPayload,
          ),
        // The error takes the place that the response has in the success action.
        failure: (error) =>
          new PostVeranstaltungLogoAktualisierenFehlerAction(error, veranstaltungLogoAktualisierenRequest, optPayload),
      }),
    ),
  );
}
