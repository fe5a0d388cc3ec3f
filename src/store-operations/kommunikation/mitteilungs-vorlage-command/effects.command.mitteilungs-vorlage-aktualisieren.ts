// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN,
  type PostMitteilungsVorlageAktualisierenAction,
  PostMitteilungsVorlageAktualisierenErfolgreichAction,
  PostMitteilungsVorlageAktualisierenFehlerAction,
} from './actions.command.mitteilungs-vorlage-aktualisieren';

/**
 * Sends the update of a Mitteilungsvorlage to MitteilungsVorlageCommandService when
 * POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN is dispatched, and answers with a success or failure
 * action. The request data and optPayload are taken from the triggering action and handed to
 * whichever result follows.
 */
@Injectable()
export class KommunikationMitteilungsVorlageAktualisierenEffects {
  readonly MitteilungsVorlageAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_AKTUALISIEREN,
      MitteilungsVorlageCommandService,
      ({ mitteilungsVorlageDatenRequest, optPayload }: PostMitteilungsVorlageAktualisierenAction) => ({
        // The AUSFUEHREN action has a different type string, so dispatching that one does not
        // match the type given to storeOperation here.
        request: (service) => service.postMitteilungsVorlageAktualisieren(mitteilungsVorlageDatenRequest),
        success: (payload) =>
          new PostMitteilungsVorlageAktualisierenErfolgreichAction(payload, mitteilungsVorlageDatenRequest, optPayload),
        failure: (error) =>
          new PostMitteilungsVorlageAktualisierenFehlerAction(error, mitteilungsVorlageDatenRequest, optPayload),
      }),
    ),
  );
}
