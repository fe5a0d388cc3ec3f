// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_CHECKLISTE_ENTFERNEN,
  type PostChecklisteEntfernenAction,
  PostChecklisteEntfernenErfolgreichAction,
  PostChecklisteEntfernenFehlerAction,
} from './actions.command.checkliste-entfernen';

/**
 * The property names destructured from the action must match the public constructor parameters of
 * its class, so renaming checklisteRequest there means changing this mapping too.
 */
@Injectable()
export class VeranstaltungenChecklisteEntfernenEffects {
  readonly ChecklisteEntfernen$ = createEffect(() =>
    storeOperation(
      POST_CHECKLISTE_ENTFERNEN,
      AdminCommandService,
      ({ checklisteRequest, optPayload }: PostChecklisteEntfernenAction) => ({
        // Receives the request object as dispatched, with nothing added.
        request: (service) => service.postChecklisteEntfernen(checklisteRequest),
        // Repeats checklisteRequest because the reducer needs to know which entry was removed,
        // whatever payload holds.
        success: (payload) => new PostChecklisteEntfernenErfolgreichAction(payload, checklisteRequest, optPayload),
        failure: (error) => new PostChecklisteEntfernenFehlerAction(error, checklisteRequest, optPayload),
      }),
    ),
  );
}
