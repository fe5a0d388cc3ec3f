// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_TRIGGER_HINZUFUEGEN,
  type PostBereichTriggerHinzufuegenAction,
  PostBereichTriggerHinzufuegenErfolgreichAction,
  PostBereichTriggerHinzufuegenFehlerAction,
} from './actions.command.bereich-trigger-hinzufuegen';

@Injectable()
export class DisplaysteuerungBereichTriggerHinzufuegenEffects {
  readonly BereichTriggerHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_TRIGGER_HINZUFUEGEN,
      VerwaltenCommandService,
      ({ bereichTriggerDatenRequest, optPayload }: PostBereichTriggerHinzufuegenAction) => ({
        request: (service) => service.postBereichTriggerHinzufuegen(bereichTriggerDatenRequest),
        success: (payload) =>
          new PostBereichTriggerHinzufuegenErfolgreichAction(payload, bereichTriggerDatenRequest, optPayload),
        failure: (error) =>
          new PostBereichTriggerHinzufuegenFehlerAction(error, bereichTriggerDatenRequest, optPayload),
      }),
    ),
  );
}
