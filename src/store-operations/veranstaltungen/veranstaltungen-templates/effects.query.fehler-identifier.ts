// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FEHLER_IDENTIFIER,
  type GetFehlerIdentifierAction,
  GetFehlerIdentifierErfolgreichAction,
  GetFehlerIdentifierFehlerAction,
} from './actions.query.fehler-identifier';

/**
 * Serves GET_FEHLER_IDENTIFIER. Here Fehler appears twice with different roles: as the subject of
 * the query and, at the end of an action name, as the failed outcome.
 */
@Injectable()
export class VeranstaltungenFehlerIdentifierEffects {
  readonly FehlerIdentifier$ = createEffect(() =>
    storeOperation(
      GET_FEHLER_IDENTIFIER,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetFehlerIdentifierAction) => ({
        request: (service) => service.getFehlerIdentifier(),
        // This is the good outcome despite Fehler in its name; Erfolgreich decides.
        success: (payload) => new GetFehlerIdentifierErfolgreichAction(payload, optPayload),
        // The second Fehler marks the failed outcome and carries the error.
        failure: (error) => new GetFehlerIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
