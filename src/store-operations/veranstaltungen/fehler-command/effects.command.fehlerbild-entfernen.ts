// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FehlerCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FEHLERBILD_ENTFERNEN,
  type PostFehlerbildEntfernenAction,
  PostFehlerbildEntfernenErfolgreichAction,
  PostFehlerbildEntfernenFehlerAction,
} from './actions.command.fehlerbild-entfernen';

@Injectable()
export class VeranstaltungenFehlerbildEntfernenEffects {
  readonly FehlerbildEntfernen$ = createEffect(() =>
    storeOperation(
      POST_FEHLERBILD_ENTFERNEN,
      FehlerCommandService,
      ({ aufgabeBildRequest, optPayload }: PostFehlerbildEntfernenAction) => ({
        request: (service) => service.postFehlerbildEntfernen(aufgabeBildRequest),
        success: (payload) => new PostFehlerbildEntfernenErfolgreichAction(payload, aufgabeBildRequest, optPayload),
        failure: (error) => new PostFehlerbildEntfernenFehlerAction(error, aufgabeBildRequest, optPayload),
      }),
    ),
  );
}
