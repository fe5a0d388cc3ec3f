// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN,
  type PostBereichTriggerReihenfolgeSetzenAction,
  PostBereichTriggerReihenfolgeSetzenErfolgreichAction,
  PostBereichTriggerReihenfolgeSetzenFehlerAction,
} from './actions.command.bereich-trigger-reihenfolge-setzen';

@Injectable()
export class DisplaysteuerungBereichTriggerReihenfolgeSetzenEffects {
  readonly BereichTriggerReihenfolgeSetzen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN,
      VerwaltenCommandService,
      ({ bereichTriggerReihenfolgeRequest, optPayload }: PostBereichTriggerReihenfolgeSetzenAction) => ({
        request: (service) => service.postBereichTriggerReihenfolgeSetzen(bereichTriggerReihenfolgeRequest),
        success: (payload) =>
          new PostBereichTriggerReihenfolgeSetzenErfolgreichAction(
            payload,
            bereichTriggerReihenfolgeRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostBereichTriggerReihenfolgeSetzenFehlerAction(error, bereichTriggerReihenfolgeRequest, optPayload),
      }),
    ),
  );
}
