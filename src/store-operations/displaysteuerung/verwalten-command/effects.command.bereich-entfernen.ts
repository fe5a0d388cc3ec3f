// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_ENTFERNEN,
  type PostBereichEntfernenAction,
  PostBereichEntfernenErfolgreichAction,
  PostBereichEntfernenFehlerAction,
} from './actions.command.bereich-entfernen';

@Injectable()
export class DisplaysteuerungBereichEntfernenEffects {
  readonly BereichEntfernen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_ENTFERNEN,
      VerwaltenCommandService,
      ({ bereichRequest, optPayload }: PostBereichEntfernenAction) => ({
        request: (service) => service.postBereichEntfernen(bereichRequest),
        success: (payload) => new PostBereichEntfernenErfolgreichAction(payload, bereichRequest, optPayload),
        failure: (error) => new PostBereichEntfernenFehlerAction(error, bereichRequest, optPayload),
      }),
    ),
  );
}
