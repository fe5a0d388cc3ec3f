// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN,
  type PostMitteilungsVorlageEmpfaengerRollenEntfernenAction,
  PostMitteilungsVorlageEmpfaengerRollenEntfernenErfolgreichAction,
  PostMitteilungsVorlageEmpfaengerRollenEntfernenFehlerAction,
} from './actions.command.mitteilungs-vorlage-empfaenger-rollen-entfernen';

/**
 * Carries out the removal of Empfänger-Rollen through MitteilungsVorlageCommandService and turns
 * the response or error into a result action. The action type passed to storeOperation and the
 * annotated action class have to belong together, because the callbacks read their request from
 * that class's fields.
 */
@Injectable()
export class KommunikationMitteilungsVorlageEmpfaengerRollenEntfernenEffects {
  readonly MitteilungsVorlageEmpfaengerRollenEntfernen$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_ENTFERNEN,
      MitteilungsVorlageCommandService,
      ({ mitteilungsVorlageRolleMultiRequest, optPayload }: PostMitteilungsVorlageEmpfaengerRollenEntfernenAction) => ({
        // The service gets the whole request in one call, so a single result action answers for
        // all Rollen named in it.
        request: (service) =>
          service.postMitteilungsVorlageEmpfaengerRollenEntfernen(mitteilungsVorlageRolleMultiRequest),
        success: (payload) =>
          new PostMitteilungsVorlageEmpfaengerRollenEntfernenErfolgreichAction(
            payload,
            mitteilungsVorlageRolleMultiRequest,
            optPayload,
          ),
        // The failed request is included, so a listener can tell which Rollen were not confirmed
        // as removed.
        failure: (error) =>
          new PostMitteilungsVorlageEmpfaengerRollenEntfernenFehlerAction(
            error,
            mitteilungsVorlageRolleMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
