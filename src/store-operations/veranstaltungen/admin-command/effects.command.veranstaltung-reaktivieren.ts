// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_REAKTIVIEREN,
  type PostVeranstaltungReaktivierenAction,
  PostVeranstaltungReaktivierenErfolgreichAction,
  PostVeranstaltungReaktivierenFehlerAction,
} from './actions.command.veranstaltung-reaktivieren';

/**
 * Connects the reaktivieren trigger to its service call and reports the outcome as a success or
 * failure action. The beenden effect has the same structure and reads an equally named request
 * field.
 */
@Injectable()
export class VeranstaltungenVeranstaltungReaktivierenEffects {
  readonly VeranstaltungReaktivieren$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_REAKTIVIEREN,
      AdminCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungReaktivierenAction) => ({
        // The arrow function delays the call until a service instance is supplied, and it returns
        // the service's result for storeOperation to work with.
        request: (service) => service.postVeranstaltungReaktivieren(veranstaltungRequest),
        success: (payload) =>
          new PostVeranstaltungReaktivierenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        failure: (error) => new PostVeranstaltungReaktivierenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
