// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_VEROEFFENTLICHEN,
  type PostVeranstaltungVeroeffentlichenAction,
  PostVeranstaltungVeroeffentlichenErfolgreichAction,
  PostVeranstaltungVeroeffentlichenFehlerAction,
} from './actions.command.veranstaltung-veroeffentlichen';

/**
 * Connects the veroeffentlichen trigger to its service call and maps the outcome to a success or
 * failure action that repeats the request and optPayload.
 */
@Injectable()
export class VeranstaltungenVeranstaltungVeroeffentlichenEffects {
  /**
   * The trigger class is imported as a type only, because this effect never constructs it; the
   * constant is the run-time link to it, whereas both result classes are real imports.
   */
  readonly VeranstaltungVeroeffentlichen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_VEROEFFENTLICHEN,
      AdminCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungVeroeffentlichenAction) => ({
        request: (service) => service.postVeranstaltungVeroeffentlichen(veranstaltungRequest),
        success: (payload) =>
          new PostVeranstaltungVeroeffentlichenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        failure: (error) => new PostVeranstaltungVeroeffentlichenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
