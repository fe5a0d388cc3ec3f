// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN,
  type PostMitteilungsVorlageVeranstaltungsTypenEntfernenAction,
  PostMitteilungsVorlageVeranstaltungsTypenEntfernenErfolgreichAction,
  PostMitteilungsVorlageVeranstaltungsTypenEntfernenFehlerAction,
} from './actions.command.mitteilungs-vorlage-veranstaltungs-typen-entfernen';

/**
 * Takes the mitteilungsVorlageTypMultiRequest out of the dispatched action, gives it to the
 * command service and answers with a success or failure action that carries the same request.
 * Control passes from createEffect to storeOperation, which receives the action type, the service
 * class and the mapping function.
 */
@Injectable()
export class KommunikationMitteilungsVorlageVeranstaltungsTypenEntfernenEffects {
  /**
   * createEffect evaluates its callback while the instance is being built and, by default,
   * dispatches what the resulting observable emits.
   */
  readonly MitteilungsVorlageVeranstaltungsTypenEntfernen$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_ENTFERNEN,
      MitteilungsVorlageCommandService,
      ({
        mitteilungsVorlageTypMultiRequest,
        optPayload,
      }: PostMitteilungsVorlageVeranstaltungsTypenEntfernenAction) => ({
        request: (service) =>
          service.postMitteilungsVorlageVeranstaltungsTypenEntfernen(mitteilungsVorlageTypMultiRequest),
        success: (payload) =>
          new PostMitteilungsVorlageVeranstaltungsTypenEntfernenErfolgreichAction(
            payload,
            mitteilungsVorlageTypMultiRequest,
            optPayload,
          ),
        // The error takes the first constructor slot, where the success action has the response.
        failure: (error) =>
          new PostMitteilungsVorlageVeranstaltungsTypenEntfernenFehlerAction(
            error,
            mitteilungsVorlageTypMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
