// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_ANLEGEN,
  type PostVeranstaltungAnlegenAction,
  PostVeranstaltungAnlegenErfolgreichAction,
  PostVeranstaltungAnlegenFehlerAction,
} from './actions.command.veranstaltung-anlegen';

/**
 * Ties the trigger action to AdminCommandService.postVeranstaltungAnlegen through storeOperation
 * and maps the outcome to a success or failure action. Both results carry the trigger's request
 * and optPayload, so a receiver can match an answer to what was asked.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAnlegenEffects {
  /**
   * createEffect dispatches what the stream emits, so the result actions reach the store without a
   * subscription here.
   */
  readonly VeranstaltungAnlegen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_ANLEGEN,
      AdminCommandService,
      ({ veranstaltungAnlegenRequest, optPayload }: PostVeranstaltungAnlegenAction) => ({
        request: (service) => service.postVeranstaltungAnlegen(veranstaltungAnlegenRequest),
        success: (payload) =>
          new PostVeranstaltungAnlegenErfolgreichAction(payload, veranstaltungAnlegenRequest, optPayload),
        failure: (error) => new PostVeranstaltungAnlegenFehlerAction(error, veranstaltungAnlegenRequest, optPayload),
      }),
    ),
  );
}
