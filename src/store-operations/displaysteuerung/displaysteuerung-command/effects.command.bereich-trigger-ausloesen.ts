// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_BEREICH_TRIGGER_AUSLOESEN,
  type PostBereichTriggerAusloesenAction,
  PostBereichTriggerAusloesenErfolgreichAction,
  PostBereichTriggerAusloesenFehlerAction,
} from './actions.command.bereich-trigger-ausloesen';

/**
 * Connects the POST_BEREICH_TRIGGER_AUSLOESEN action to the command service: the request object in
 * the action becomes the call's argument, and the outcome is turned into either a success or a
 * failure action.
 */
@Injectable()
export class DisplaysteuerungBereichTriggerAusloesenEffects {
  readonly BereichTriggerAusloesen$ = createEffect(() =>
    storeOperation(
      POST_BEREICH_TRIGGER_AUSLOESEN,
      DisplaysteuerungCommandService,
      ({ bereichTriggerRequest, optPayload }: PostBereichTriggerAusloesenAction) => ({
        request: (service) => service.postBereichTriggerAusloesen(bereichTriggerRequest),
        // Request and optPayload travel on with the answer, so a reducer can tell which trigger it
        // belongs to without having stored it beforehand.
        success: (payload) =>
          new PostBereichTriggerAusloesenErfolgreichAction(payload, bereichTriggerRequest, optPayload),
        failure: (error) => new PostBereichTriggerAusloesenFehlerAction(error, bereichTriggerRequest, optPayload),
      }),
    ),
  );
}
