// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_TRIGGER_AKTUALISIEREN,
  type PostBereichTriggerAktualisierenAction,
  PostBereichTriggerAktualisierenErfolgreichAction,
  PostBereichTriggerAktualisierenFehlerAction,
} from './actions.command.bereich-trigger-aktualisieren';

@Injectable()
export class DisplaysteuerungBereichTriggerAktualisierenEffects {
  readonly BereichTriggerAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_TRIGGER_AKTUALISIEREN,
      VerwaltenCommandService,
      ({ bereichTriggerDatenRequest, optPayload }: PostBereichTriggerAktualisierenAction) => ({
        request: (service) => service.postBereichTriggerAktualisieren(bereichTriggerDatenRequest),
        success: (payload) =>
          new PostBereichTriggerAktualisierenErfolgreichAction(payload, bereichTriggerDatenRequest, optPayload),
        failure: (error) =>
          new PostBereichTriggerAktualisierenFehlerAction(error, bereichTriggerDatenRequest, optPayload),
      }),
    ),
  );
}
