// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_ANLEGEN,
  type PostMitteilungsVorlageAnlegenAction,
  PostMitteilungsVorlageAnlegenErfolgreichAction,
  PostMitteilungsVorlageAnlegenFehlerAction,
} from './actions.command.mitteilungs-vorlage-anlegen';

/**
 * Creates a Mitteilungsvorlage on the server when POST_MITTEILUNGS_VORLAGE_ANLEGEN arrives, and
 * reports the outcome as an action. storeOperation is given the type to listen for, the service
 * class and the callbacks for request, success and failure.
 */
@Injectable()
export class KommunikationMitteilungsVorlageAnlegenEffects {
  readonly MitteilungsVorlageAnlegen$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_ANLEGEN,
      MitteilungsVorlageCommandService,
      ({ mitteilungsVorlageDatenRequest, optPayload }: PostMitteilungsVorlageAnlegenAction) => ({
        request: (service) => service.postMitteilungsVorlageAnlegen(mitteilungsVorlageDatenRequest),
        // The response goes on untyped as unknown; the submitted data travels with it, so a
        // reducer has both at hand.
        success: (payload) =>
          new PostMitteilungsVorlageAnlegenErfolgreichAction(payload, mitteilungsVorlageDatenRequest, optPayload),
        failure: (error) =>
          new PostMitteilungsVorlageAnlegenFehlerAction(error, mitteilungsVorlageDatenRequest, optPayload),
      }),
    ),
  );
}
