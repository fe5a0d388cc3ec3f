// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_ROLLE_HINZUFUEGEN,
  type PostBereichRolleHinzufuegenAction,
  PostBereichRolleHinzufuegenErfolgreichAction,
  PostBereichRolleHinzufuegenFehlerAction,
} from './actions.command.bereich-rolle-hinzufuegen';

@Injectable()
export class DisplaysteuerungBereichRolleHinzufuegenEffects {
  readonly BereichRolleHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_ROLLE_HINZUFUEGEN,
      VerwaltenCommandService,
      ({ bereichRolleRequest, optPayload }: PostBereichRolleHinzufuegenAction) => ({
        request: (service) => service.postBereichRolleHinzufuegen(bereichRolleRequest),
        success: (payload) =>
          new PostBereichRolleHinzufuegenErfolgreichAction(payload, bereichRolleRequest, optPayload),
        failure: (error) => new PostBereichRolleHinzufuegenFehlerAction(error, bereichRolleRequest, optPayload),
      }),
    ),
  );
}
