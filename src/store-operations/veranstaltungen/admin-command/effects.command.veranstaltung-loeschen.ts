// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_LOESCHEN,
  type PostVeranstaltungLoeschenAction,
  PostVeranstaltungLoeschenErfolgreichAction,
  PostVeranstaltungLoeschenFehlerAction,
} from './actions.command.veranstaltung-loeschen';

/**
 * Connects the loeschen trigger to its service call and turns the outcome into a success or
 * failure action. Nothing is removed from the store here; that is left to whoever handles the
 * result.
 */
@Injectable()
export class VeranstaltungenVeranstaltungLoeschenEffects {
  readonly VeranstaltungLoeschen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_LOESCHEN,
      AdminCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungLoeschenAction) => ({
        request: (service) => service.postVeranstaltungLoeschen(veranstaltungRequest),
        // The request is passed along so that a handler can identify the affected entry without
        // relying on the response payload.
        success: (payload) => new PostVeranstaltungLoeschenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        failure: (error) => new PostVeranstaltungLoeschenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
