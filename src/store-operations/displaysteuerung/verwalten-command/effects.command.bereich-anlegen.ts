// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_ANLEGEN,
  type PostBereichAnlegenAction,
  PostBereichAnlegenErfolgreichAction,
  PostBereichAnlegenFehlerAction,
} from './actions.command.bereich-anlegen';

@Injectable()
export class DisplaysteuerungBereichAnlegenEffects {
  readonly BereichAnlegen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_ANLEGEN,
      VerwaltenCommandService,
      ({ bereichRequest, optPayload }: PostBereichAnlegenAction) => ({
        request: (service) => service.postBereichAnlegen(bereichRequest),
        success: (payload) => new PostBereichAnlegenErfolgreichAction(payload, bereichRequest, optPayload),
        failure: (error) => new PostBereichAnlegenFehlerAction(error, bereichRequest, optPayload),
      }),
    ),
  );
}
