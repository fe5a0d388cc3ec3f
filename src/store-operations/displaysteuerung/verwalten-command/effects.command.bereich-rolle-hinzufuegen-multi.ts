// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI,
  type PostBereichRolleHinzufuegenMultiAction,
  PostBereichRolleHinzufuegenMultiErfolgreichAction,
  PostBereichRolleHinzufuegenMultiFehlerAction,
} from './actions.command.bereich-rolle-hinzufuegen-multi';

@Injectable()
export class DisplaysteuerungBereichRolleHinzufuegenMultiEffects {
  readonly BereichRolleHinzufuegenMulti$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI,
      VerwaltenCommandService,
      ({ bereichRolleMultiRequest, optPayload }: PostBereichRolleHinzufuegenMultiAction) => ({
        request: (service) => service.postBereichRolleHinzufuegenMulti(bereichRolleMultiRequest),
        success: (payload) =>
          new PostBereichRolleHinzufuegenMultiErfolgreichAction(payload, bereichRolleMultiRequest, optPayload),
        failure: (error) =>
          new PostBereichRolleHinzufuegenMultiFehlerAction(error, bereichRolleMultiRequest, optPayload),
      }),
    ),
  );
}
