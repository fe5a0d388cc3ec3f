// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_KOPIEREN,
  type PostMitteilungsVorlageKopierenAction,
  PostMitteilungsVorlageKopierenErfolgreichAction,
  PostMitteilungsVorlageKopierenFehlerAction,
} from './actions.command.mitteilungs-vorlage-kopieren';

/**
 * Hands the request from a PostMitteilungsVorlageKopierenAction to the client service and wraps
 * what comes back in a success or failure action. The callbacks close over the same destructured
 * action, so the call and its result share one mitteilungsVorlageRequest object.
 */
@Injectable()
export class KommunikationMitteilungsVorlageKopierenEffects {
  readonly MitteilungsVorlageKopieren$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_KOPIEREN,
      MitteilungsVorlageCommandService,
      ({ mitteilungsVorlageRequest, optPayload }: PostMitteilungsVorlageKopierenAction) => ({
        request: (service) => service.postMitteilungsVorlageKopieren(mitteilungsVorlageRequest),
        success: (payload) =>
          new PostMitteilungsVorlageKopierenErfolgreichAction(payload, mitteilungsVorlageRequest, optPayload),
        // optPayload is returned unchanged on failure too, which lets a dispatcher recognise its
        // own call in both outcomes.
        failure: (error) =>
          new PostMitteilungsVorlageKopierenFehlerAction(error, mitteilungsVorlageRequest, optPayload),
      }),
    ),
  );
}
