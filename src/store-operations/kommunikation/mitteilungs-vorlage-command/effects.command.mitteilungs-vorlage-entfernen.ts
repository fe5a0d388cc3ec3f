// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_ENTFERNEN,
  type PostMitteilungsVorlageEntfernenAction,
  PostMitteilungsVorlageEntfernenErfolgreichAction,
  PostMitteilungsVorlageEntfernenFehlerAction,
} from './actions.command.mitteilungs-vorlage-entfernen';

/**
 * Maps a PostMitteilungsVorlageEntfernenAction to a call on MitteilungsVorlageCommandService and
 * its outcome to a success or failure action. The class has no providedIn, so it has to be
 * registered with NgRx effects before the mapping takes part in the store.
 */
@Injectable()
export class KommunikationMitteilungsVorlageEntfernenEffects {
  readonly MitteilungsVorlageEntfernen$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_ENTFERNEN,
      MitteilungsVorlageCommandService,
      ({ mitteilungsVorlageRequest, optPayload }: PostMitteilungsVorlageEntfernenAction) => ({
        request: (service) => service.postMitteilungsVorlageEntfernen(mitteilungsVorlageRequest),
        // The request goes along with the response because the response alone need not tell a
        // reducer which call it answers.
        success: (payload) =>
          new PostMitteilungsVorlageEntfernenErfolgreichAction(payload, mitteilungsVorlageRequest, optPayload),
        failure: (error) =>
          new PostMitteilungsVorlageEntfernenFehlerAction(error, mitteilungsVorlageRequest, optPayload),
      }),
    ),
  );
}
