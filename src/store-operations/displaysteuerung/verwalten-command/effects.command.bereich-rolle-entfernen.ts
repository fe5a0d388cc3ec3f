// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_ROLLE_ENTFERNEN,
  type PostBereichRolleEntfernenAction,
  PostBereichRolleEntfernenErfolgreichAction,
  PostBereichRolleEntfernenFehlerAction,
} from './actions.command.bereich-rolle-entfernen';

@Injectable()
export class DisplaysteuerungBereichRolleEntfernenEffects {
  readonly BereichRolleEntfernen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_ROLLE_ENTFERNEN,
      VerwaltenCommandService,
      ({ bereichRolleRequest, optPayload }: PostBereichRolleEntfernenAction) => ({
        request: (service) => service.postBereichRolleEntfernen(bereichRolleRequest),
        success: (payload) => new PostBereichRolleEntfernenErfolgreichAction(payload, bereichRolleRequest, optPayload),
        failure: (error) => new PostBereichRolleEntfernenFehlerAction(error, bereichRolleRequest, optPayload),
      }),
    ),
  );
}
