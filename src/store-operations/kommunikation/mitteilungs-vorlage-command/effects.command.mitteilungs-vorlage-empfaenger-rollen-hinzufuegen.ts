// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN,
  type PostMitteilungsVorlageEmpfaengerRollenHinzufuegenAction,
  PostMitteilungsVorlageEmpfaengerRollenHinzufuegenErfolgreichAction,
  PostMitteilungsVorlageEmpfaengerRollenHinzufuegenFehlerAction,
} from './actions.command.mitteilungs-vorlage-empfaenger-rollen-hinzufuegen';

/**
 * Adds Empfänger-Rollen to a Mitteilungsvorlage by passing the request of the triggering action to
 * MitteilungsVorlageCommandService. The outcome returns to the store as a success or failure
 * action with the same request and optPayload, which is how reducers and other listeners learn
 * that the operation has ended.
 */
@Injectable()
export class KommunikationMitteilungsVorlageEmpfaengerRollenHinzufuegenEffects {
  readonly MitteilungsVorlageEmpfaengerRollenHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_EMPFAENGER_ROLLEN_HINZUFUEGEN,
      MitteilungsVorlageCommandService,
      ({
        mitteilungsVorlageRolleMultiRequest,
        optPayload,
      }: PostMitteilungsVorlageEmpfaengerRollenHinzufuegenAction) => ({
        // This method and its counterpart for removal accept the same request type, so the method
        // name must agree with the action type above.
        request: (service) =>
          service.postMitteilungsVorlageEmpfaengerRollenHinzufuegen(mitteilungsVorlageRolleMultiRequest),
        success: (payload) =>
          new PostMitteilungsVorlageEmpfaengerRollenHinzufuegenErfolgreichAction(
            payload,
            mitteilungsVorlageRolleMultiRequest,
            optPayload,
          ),
        // Turning the error into an action makes the failure visible to reducers, which see
        // actions and not errors from a service call.
        failure: (error) =>
          new PostMitteilungsVorlageEmpfaengerRollenHinzufuegenFehlerAction(
            error,
            mitteilungsVorlageRolleMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
