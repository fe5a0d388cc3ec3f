// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN,
  type PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenAction,
  PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenErfolgreichAction,
  PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenFehlerAction,
} from './actions.command.mitteilungs-vorlage-veranstaltungs-typen-hinzufuegen';

/**
 * Sends the request of a PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenAction through the
 * command service and turns the outcome into the matching Erfolgreich or Fehler action. The
 * request field has the same name as in the Entfernen counterpart, so the action type, the service
 * method and the result classes are what keep the two operations apart.
 */
@Injectable()
export class KommunikationMitteilungsVorlageVeranstaltungsTypenHinzufuegenEffects {
  /**
   * The action type and the action class named in the mapping's parameter must belong together, as
   * the mapping destructures fields that an action of another operation may not have.
   */
  readonly MitteilungsVorlageVeranstaltungsTypenHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN_HINZUFUEGEN,
      MitteilungsVorlageCommandService,
      ({
        mitteilungsVorlageTypMultiRequest,
        optPayload,
      }: PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenAction) => ({
        request: (service) =>
          service.postMitteilungsVorlageVeranstaltungsTypenHinzufuegen(mitteilungsVorlageTypMultiRequest),
        success: (payload) =>
          new PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenErfolgreichAction(
            payload,
            mitteilungsVorlageTypMultiRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostMitteilungsVorlageVeranstaltungsTypenHinzufuegenFehlerAction(
            error,
            mitteilungsVorlageTypMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
