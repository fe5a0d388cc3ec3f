// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_KOPIEREN,
  type PostVeranstaltungKopierenAction,
  PostVeranstaltungKopierenErfolgreichAction,
  PostVeranstaltungKopierenFehlerAction,
} from './actions.command.veranstaltung-kopieren';

/**
 * Connects the kopieren trigger to its service call and reports the outcome as a success or
 * failure action, each with the original request and optPayload.
 */
@Injectable()
export class VeranstaltungenVeranstaltungKopierenEffects {
  readonly VeranstaltungKopieren$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_KOPIEREN,
      AdminCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungKopierenAction) => ({
        request: (service) => service.postVeranstaltungKopieren(veranstaltungRequest),
        // The response and the request are separate arguments: what the service returned comes
        // first, and the request that named the source follows it, so the two must not be swapped.
        success: (payload) => new PostVeranstaltungKopierenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        failure: (error) => new PostVeranstaltungKopierenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
