// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN,
  type PostVeranstaltungNichtVeroeffentlichenAction,
  PostVeranstaltungNichtVeroeffentlichenErfolgreichAction,
  PostVeranstaltungNichtVeroeffentlichenFehlerAction,
} from './actions.command.veranstaltung-nicht-veroeffentlichen';

/**
 * Connects the trigger to postVeranstaltungNichtVeroeffentlichen and maps the outcome to a success
 * or failure action with the original request and optPayload.
 */
@Injectable()
export class VeranstaltungenVeranstaltungNichtVeroeffentlichenEffects {
  /**
   * Its request field has the same name as in the veroeffentlichen effect, so the type constant,
   * the service method and the result classes are what separate the two opposite commands and must
   * be changed together.
   */
  readonly VeranstaltungNichtVeroeffentlichen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN,
      AdminCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungNichtVeroeffentlichenAction) => ({
        request: (service) => service.postVeranstaltungNichtVeroeffentlichen(veranstaltungRequest),
        success: (payload) =>
          new PostVeranstaltungNichtVeroeffentlichenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        failure: (error) =>
          new PostVeranstaltungNichtVeroeffentlichenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
