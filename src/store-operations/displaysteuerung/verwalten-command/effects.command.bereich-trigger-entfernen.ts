// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_TRIGGER_ENTFERNEN,
  type PostBereichTriggerEntfernenAction,
  PostBereichTriggerEntfernenErfolgreichAction,
  PostBereichTriggerEntfernenFehlerAction,
} from './actions.command.bereich-trigger-entfernen';

@Injectable()
export class DisplaysteuerungBereichTriggerEntfernenEffects {
  readonly BereichTriggerEntfernen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_TRIGGER_ENTFERNEN,
      VerwaltenCommandService,
      ({ bereichTriggerRequest, optPayload }: PostBereichTriggerEntfernenAction) => ({
        request: (service) => service.postBereichTriggerEntfernen(bereichTriggerRequest),
        success: (payload) =>
          new PostBereichTriggerEntfernenErfolgreichAction(payload, bereichTriggerRequest, optPayload),
        failure: (error) => new PostBereichTriggerEntfernenFehlerAction(error, bereichTriggerRequest, optPayload),
      }),
    ),
  );
}
